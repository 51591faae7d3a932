using Engine.Hosts;
using Game.Reception.Activities;
using Game.Reception.Activities.Places;
using Game.Reception.Customization;
using Game.Reception.Dolls;
using Game.Reception.Hub;
using SkiaSharp;
using Walks;

namespace Look;

/// <summary>
/// Puts all variants of something on one sheet: what dolls wear, a floor's places, or what a game makes. What is right in one variant is
/// often wrong in the next, and only side by side does it show.
/// </summary>
sealed class Variants(Options options)
{
    const int DefaultRounds = 12;

    static readonly int[] looks = [0, .. Looks.All];
    static readonly string[] tones = ["white", "brown", "light", "dark", "middle"];

    readonly HeadlessHost host = Stage.Open(options);

    public static int Make(Options options)
    {
        var parts = SkeletonData.Load("doll").DefaultSkin.Keys;
        var variants = new Variants(options);
        if (options.Scene.StartsWith("ReceptionFloor_")) Sheet.Save(options.Output, 2 * looks.Length, variants.Places());
        else if (WalkThrough.Names.Contains(options.Scene)) Sheet.Save(options.Output, 4, variants.Rounds());
        else if (parts.Contains(options.Scene)) Sheet.Save(options.Output, 4, variants.Wardrobe(options.Scene));
        else
        {
            Console.Error.WriteLine($"\"{options.Scene}\" is no floor, no game, and nothing that dolls wear: {string.Join(", ", parts)}.");
            return 1;
        }
        return 0;
    }

    /// <summary>Everything of one kind that dolls wear, from close by, in both views and on each skin in turn.</summary>
    IEnumerable<(SKImage, string)> Wardrobe(string part)
    {
        host.Start("DollYard");
        var root = World.Scene!.Root;
        foreach (var child in root.Children.ToArray()) child.Active = false;
        Skeleton Doll(string view, float x) => root.Add(view, new(x, 0)).Add(new Skeleton("doll", view));
        Skeleton[] dolls = [Doll("front", 0), Doll("3_4", 3.8f)];
        var middle = new Vector2(1.9f, part is "body" or "outfit" or "shoes" or "beads" or "bag" ? 2.5f : 5.8f);
        var names = dolls[0].Data.Names(part);
        for (var i = 0; i < names.Count; i++)
        {
            foreach (var doll in dolls)
            {
                doll.Wear("hair", "hair_1"); // short, so that nothing hangs before the clothes
                doll.WearTone(tones[i % tones.Length]);
                doll.Wear(part, names[i]);
            }
            host.Step();
            yield return (Photo(root, middle, 3, new(540, 440)), names[i]);
        }
    }

    /// <summary>Each place of a floor on which dolls can be, with a doll on it, in all looks of the room.</summary>
    IEnumerable<(SKImage, string)> Places()
    {
        Player.OpenRooms();
        for (var i = 0; ; i++)
        {
            host.Start(options.Scene).Run(0.3f); // anew for each place, because some lead elsewhere or walk the doll away
            var root = World.Scene!.Root;
            var places = root.AllBelow<ActivityTaker>(inactiveToo: false).Where(IsForDolls)
                .OrderBy(place => place.Node.WorldPosition.X).ToArray();
            if (i == places.Length) yield break;
            var dolls = ScriptsController.Instance!.floorController.GetAllDolls();
            for (var other = 1; other < dolls.Count; other++) dolls[other].Node.Active = false;
            Seat(dolls[0], places[i]);
            foreach (var look in looks)
            {
                if (World.Scene.Root != root) break;
                foreach (var item in root.AllBelow<CustomizedItem>().ToArray()) item.SetView(look);
                host.Step(0.001f);
                var middle = dolls[0].Node.WorldPosition + new Vector2(0, 1.2f);
                yield return (Photo(root, middle, 1.9f, new(280)), $"{places[i].Node.Parent!.Name} {look}");
            }
        }
    }

    static bool IsForDolls(ActivityTaker place) => place.activitiesTypes.Contains(ActivityType.PERSONAGE)
        && PlaceKinds.Find(place.TakerType) != null && place.TakerType is not (TakerType.ELEVATOR or TakerType.DOORS or TakerType.POOL);

    void Seat(PersonageController doll, ActivityTaker place)
    {
        doll.ActivityComponent.ForceRecetTaker();
        doll.KillAllMovements();
        doll.Node.WorldPosition = (place.NearActivityPosition ?? place.InActivityPosition ?? place.Node).WorldPosition;
        place.SetActivity(doll.ActivityComponent);
        for (var step = 0; step < 360 && doll.Where != Whereabouts.AtPlace; step++) host.Step();
        host.Run(1);
    }

    /// <summary>What many rounds of a game have made.</summary>
    IEnumerable<(SKImage, string)> Rounds()
    {
        var rounds = options.Strip > 1 ? options.Strip : DefaultRounds;
        for (var seed = options.Seed; seed < options.Seed + rounds; seed++)
        {
            var game = WalkThrough.Of(options.Scene, seed);
            var child = game.Begin(seed, options.Width, options.Height, options.Day);
            var report = game.RunRound(child);
            if (!report.IsGood) Console.WriteLine(report);
            child.Host.Run(1.5f);
            yield return (Camera.Main!.Capture(480, 270).Pixels(1), $"seed {seed}");
        }
    }

    static SKImage Photo(Node root, Vector2 middle, float halfHeight, Vector2 size)
    {
        var eye = root.Add("Eye", middle);
        eye.Active = false;
        var photo = eye.Add(new Camera { Size = halfHeight }).Capture((int)size.X, (int)size.Y, Color.Hex("#EDE8F5"));
        eye.Destroy();
        return photo.Pixels(1);
    }
}
