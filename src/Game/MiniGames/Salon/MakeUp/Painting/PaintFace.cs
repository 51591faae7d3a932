using Game.Characters.Voices;
using Game.Kit.Cameras;
using Game.Kit.Hints;
using Game.Kit.Missions;
using Game.Kit.Panels;
using static Game.MiniGames.Salon.MakeUp.MakeupScene;

namespace Game.MiniGames.Salon.MakeUp.Painting;

/// <summary>Free play: lips, brows and masks, as often as the child likes. A colour counts as soon as some of it is on the face.</summary>
sealed class PaintFace(Client client, CategoryBar bar, ActionCamera camera, FingerController lesson) : GuidedMission
{
    /// <summary>Takes everything off again: the mask, or the colour of lips and brows.</summary>
    const int Nothing = -1;

    static readonly string[] lipColours = ["F2637E", "E0263F", "A8348C", "FF7A4D", "B48CF0", "FF5CB8", "C97B52", "E0406E"];
    static readonly string[] browColours = ["4A2C2A", "C98A45", "3B2233", "5E3A2E", "8C6BE0", "E8629E"];

    static readonly FacePart
        lips = new("mouth", ["mouth"], new(0, -25), 8.5f, 4.6f, "sfx_paint_lips", "stick"),
        brows = new("brows", ["brow_near", "brow_far"], new(0, -150), 9, 6.4f, "sfx_paint_eyebrows", "pencil");

    static readonly ChoiceItem cleaner = new(Nothing, Art["pad"]);

    public static IReadOnlyList<Category> Categories { get; } =
    [
        new(Art["lipstick-1"], [.. lipColours.Select((_, i) => new ChoiceItem(i, Art[$"lipstick-{i}"])), cleaner]),
        new(Art["pencil"], [.. browColours.Select((_, i) => new ChoiceItem(i, $"doll/parts/front/brows/brows_{i}.near")), cleaner]),
        new("doll/parts/front/mask/mask_2", [.. Enumerable.Range(1, 4).Select(i => new ChoiceItem(i, $"doll/parts/front/mask/mask_{i}")), new ChoiceItem(Nothing, "ui/symbols/close") { Tint = Color.Hex("#F4558E") }]) { Preselects = false },
    ];

    PaintedPart? painted;
    string? mask;

    /// <summary>What has been painted on, by part.</summary>
    readonly Dictionary<string, string> chosen = [];

    protected override async Task Play()
    {
        bar.OnCategory += Frame;
        lesson.StartTutorial(8);
        Hints.StartSelectionPanelHint(bar);
        await bar.Choose(Put);
        bar.OnCategory -= Frame;
        lesson.StopTutorial();
        End(painted);
        client.SaveChanges(chosen.GetValueOrDefault(lips.Part), chosen.GetValueOrDefault(brows.Part), mask);
        camera.MoveByPreset(Face);
        await Delay.Seconds(0.6f);
        client.TakeOffCape();
        client.React("joy", ExclamationType.SO_BEAUTIFULL);
        Particles.Show(Effects.Stars, new(-2.6f, 2.4f));
        Particles.Show(Effects.Stars, new(2.6f, 2.8f));
        await Delay.Seconds(1.8f);
    }

    /// <summary>The camera goes where the child works.</summary>
    void Frame(int category)
    {
        End(painted);
        painted = null;
        client.Look(category == 1 ? "content" : "");
        camera.MoveByPreset(category switch { 0 => lips.View(client), 1 => brows.View(client), _ => MaskView });
    }

    void Put(int category, int item)
    {
        if (category == 2) PutOnMask(item);
        else if (item == Nothing) Begin(category == 0 ? lips.Cleaned : brows.Cleaned, "basic", null);
        else Begin(category == 0 ? lips : brows, item.ToString(), Color.Hex((category == 0 ? lipColours : browColours)[item]));
    }

    void PutOnMask(int item)
    {
        mask = item == Nothing ? null : $"mask_{item}";
        client.Doll.Wear("mask", mask ?? "");
        client.React("joy", Chance.Value < 0.2f ? ExclamationType.THOUGHTFUL : null);
        Particles.Show(Effects.Stars, client.Doll.BoneToWorld("head", new(0, -90)));
    }

    void Begin(FacePart part, string look, Color? colour)
    {
        painted?.PutToolAway();
        painted = PaintedPart.Begin(client, part, $"{part.Part}_{look}", colour, painted?.Before);
        painted.Touched += name =>
        {
            chosen[part.Part] = name;
            lesson.StopTutorial();
        };
        painted.Finished += () =>
        {
            client.React("joy", Chance.Value < 0.2f ? ExclamationType.THOUGHTFUL : null);
            Particles.Show(Effects.Stars, client.Doll.BoneToWorld("head", part.Middle));
            lesson.StartTutorial(11);
            Hints.StartTapHint(bar.Apply.Node);
        };
        lesson.StopTutorial();
        lesson.StartTutorial(part.Part == lips.Part ? 9 : 10);
        painted.ShowHint(Hints);
    }

    /// <summary>What was begun is completed; what was only chosen is forgotten.</summary>
    void End(PaintedPart? part) => part?.End(chosen.GetValueOrDefault(part.Part.Part));
}
