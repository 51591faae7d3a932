/*
 * Builds the three stages that DayTimeChangeService plays, from the things found in the hall. The
 * public Make collects lamps, searchlights and the podium once and gives each stage a callback
 * that switches them. The private Make then lists the stage's tints, pictures, movements and
 * particles. Both look through the hall only when called, so it has to be furnished by then and
 * still show its "-day" pictures.
 */
using Game.Reception.Roof.Lights;
using Game.Reception.Roof.Skyline;

namespace Game.Reception.Roof.Day;

/// <summary>How day, evening and night change the roof.</summary>
static class RoofDay
{
    sealed record Stage(string Name, string Icon, Dictionary<string, string> Tints);

    /// <summary>
    /// Pictures are multiplied with the colour of their kind: "open" for what stands in the open, "lit" for what has lamps in it.
    /// </summary>
    static readonly Stage[] stages =
    [
        new("day", "icons/sun", new() { ["open"] = "#FFFFFF", ["lit"] = "#FFFFFF", ["doll"] = "#FFFFFF", ["cloud"] = "#FFFFFF",
            ["air"] = "#FFFFFF" }),
        new("evening", "icons/sunrise",
            new() { ["open"] = "#FFD6CC", ["lit"] = "#FFEBDD", ["doll"] = "#FFE9E0", ["cloud"] = "#FFB7C3", ["air"] = "#F6BFD0" }),
        new("night", "icons/crescent-moon",
            new() { ["open"] = "#8B80D6", ["lit"] = "#DCC6F2", ["doll"] = "#C9BCF2", ["cloud"] = "#7C6BD0", ["air"] = "#9C8CE6" }),
    ];

    static readonly Vector2 high = new(-5.4f, -1.5f), low = new(2.8f, -5);

    /// <param name="dollLight">The sprite whose colour all dolls take.</param>
    public static DayTimeBlendStage[] Make(Node hall, RoofSky sky, Sprite dollLight)
    {
        var lamps = hall.Add(new LightsController([.. hall.AllBelow<LightLamp>()]));
        var beams = hall.Add(new SearchlightsController([.. hall.AllBelow<SearchlightRotate>()]));
        var podium = hall.GetBelow<PodiumLightController>()!;
        // The callback runs when a stage begins, not here. Day returns early with the lights off,
        // so evening and night share the lines that turn them on.
        return [.. stages.Select(stage => Make(stage, hall, sky, dollLight, () =>
        {
            sky.Balloons.StartMoveAerostats();
            if (stage.Name == "day")
            {
                lamps.TurnOffAllLights();
                beams.TurnOffAllSearchlights();
                podium.TurnOffLights();
                return;
            }
            lamps.TurnOnAllLights();
            beams.TurnOnAllSearchlights();
            podium.TurnOnLights();
        }))];
    }

    static DayTimeBlendStage Make(Stage time, Node hall, RoofSky sky, Sprite dollLight, Action begin)
    {
        bool isDay = time.Name == "day", isNight = time.Name == "night";
        var stage = new DayTimeBlendStage(time.Name, Picture.Load(time.Icon)) { CallbackOnBlendStart = begin };
        // KindOf picks the key into Tints; a sprite without a kind, or with one that the stage
        // doesn't list, keeps its colour. Clouds drop to an alpha of 0.6 in the evening and at
        // night.
        foreach (var sprite in hall.AllBelow<Sprite>())
            if (KindOf(sprite) is { } kind && time.Tints.TryGetValue(kind, out var tint))
                stage.BlendingColors.Add(new(sprite, Color.Hex(tint).WithAlpha(kind == "cloud" && !isDay ? 0.6f : 1)));
        stage.BlendingColors.Add(new(dollLight, Color.Hex(time.Tints["doll"])));
        stage.BlendingColors.Add(new(sky.Sun.Require<Sprite>(), isDay ? Color.White : Color.Hex("#FFF0C0")));
        foreach (var fire in sky.Fires) stage.BlendingColors.Add(new(fire, isDay ? Color.Clear : Color.White));
        // Cuts "day" off the name and appends the stage's own, so "x-day" becomes "x-night" at
        // night and stays "x-day" by day. Each such picture therefore needs a version for every
        // stage name.
        foreach (var picture in hall.AllBelow<Sprite>().Where(sprite => sprite.Picture?.Name.EndsWith("-day") ?? false))
            stage.BlendingSprites.Add(new(picture, Picture.LoadForLater(picture.Picture!.Name[..^3] + time.Name)));
        // The sun stands high by day, low in the evening and sunk at night, when the moon takes
        // the high place.
        stage.BlendingMovings.Add(new(sky.Sun, isNight ? RoofSky.Sunk : isDay ? high : low));
        stage.BlendingMovings.Add(new(sky.Moon, isNight ? high : RoofSky.Sunk));
        stage.BlendingParticles.Add(new(sky.Stars, isNight));
        return stage;
    }

    /// <summary>
    /// Works on the name that Looks.Usual returns, and an absent picture counts as an empty name,
    /// which matches neither prefix and gives null.
    /// </summary>
    static string? KindOf(Sprite sprite) => Looks.Usual(sprite.Picture?.Name ?? "") switch
    {
        var name when name.StartsWith("roof/") => ArtPoints.Word(name, "tint"),
        var name when name.StartsWith("doll/props/") => "lit",
        _ => null,
    };
}
