/*
 * Shows the warmth of one chair zone with two glow sprites, one behind the doll and one in front,
 * and a stream of rising air. AddTo builds all of it unseen, with clear glows and the air not
 * started. SetLevelAction then makes it visible and sets colour, opacity and air rate from the
 * level.
 */
using static Game.MiniGames.Garden.Massage.MassageChairScene;

namespace Game.MiniGames.Garden.Massage;

/// <summary>A thing that works at one of several levels, counted from 1.</summary>
interface ISelectableLevelAction
{
    int CurrentSelectedLevel { get; }

    void SetLevelAction(int level);
}

/// <summary>A part of the chair that glows: golden at first, deeper with each level. It keeps its level.</summary>
sealed class MassageChairHeatingZone : Component, ISelectableLevelAction
{
    const float Seconds = 0.7f;

    /// <summary>
    /// One colour for each level, so levels run from 1 to 3; ColorOf throws for others.
    /// </summary>
    static readonly Color[] heatingColorLevels = [Color.Hex("#FFD05E"), Color.Hex("#FF9440"), Color.Hex("#FF5A4F")];

    static readonly ParticleEffect warmth = new(Art["warmth"])
    {
        Rate = 3, Loops = true, Life = (1.6f, 2.4f), Speed = (0.5f, 0.8f), Fan = 20, Source = ParticleSource.Ellipse,
        Area = new(1.8f, 0.8f),
        Size = (0.5f, 0.8f), SizeOverLife = [0.6f, 1, 1.1f], AlphaOverLife = [0, 0.75f, 0.5f, 0],
    };

    public required ChairZoneType ChairZoneType { get; init; }
    public required IReadOnlyList<Sprite> ZoneSprites { get; init; }
    public required Particles Air { get; init; }

    /// <summary>
    /// Reads 1 even before SetLevelAction has run, while nothing glows yet.
    /// </summary>
    public int CurrentSelectedLevel { get; private set; } = 1;

    public static MassageChairHeatingZone AddTo(Node chair, ChairZoneType zone)
    {
        var node = chair.Add($"Warm {zone}", Chair.PlaceOf(zone));
        Sprite Glow(int order, float size)
        {
            // The tint starts as the first level's colour at zero alpha, so at level 1 the glow
            // only fades in, without a shift of hue.
            var glow = Art.Put(node, "heat", order: order);
            (glow.Node.Scale, glow.Tint) = (new(size), heatingColorLevels[0].WithAlpha(0));
            return glow;
        }
        var isBelowFace = zone is ChairZoneType.Head or ChairZoneType.Back; // there, warm air rises behind the doll
        return node.Add(new MassageChairHeatingZone
        {
            ChairZoneType = zone, ZoneSprites = [Glow(Chair.Behind + 2, 0.95f), Glow(Chair.Before + 4, 0.6f)],
            Air = node.Add("Air").Add(new Particles(warmth, isBelowFace ? Chair.Behind + 5 : Chair.Before + 5) { StartsByItself = false }),
        });
    }

    public Color ColorOf(int level) => heatingColorLevels[level - 1];

    public void SetLevelAction(int level)
    {
        CurrentSelectedLevel = level;
        var color = ColorOf(level);
        // ZoneSprites[0] is the glow behind the doll, with an alpha of 0.8, 0.9 or 1 by level.
        ZoneSprites[0].TintTo(color.WithAlpha(0.7f + 0.1f * level), Seconds);
        // The glow in front stays faint, from 0.2 to 0.32, so that it doesn't cover the doll.
        ZoneSprites[1].TintTo(color.WithAlpha(0.14f + 0.06f * level), Seconds);
        // The rate is 2.5, 4 or 5.5 by level. The copy leaves the shared warmth effect unchanged
        // for the other zones.
        Air.Effect = warmth with { Rate = 1 + 1.5f * level, Colors = [Color.Lerp(color, Color.White, 0.35f)] };
        Air.Play();
        Node.PunchScale(0.1f, 0.5f, 3);
    }
}
