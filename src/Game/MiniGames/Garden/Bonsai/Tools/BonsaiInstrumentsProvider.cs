/*
 * Builds the tools once, inactive, and keeps them by type; the steps then ask for them when
 * needed. ShowInstrument slides a tool in and allows dragging only when it has arrived, and
 * HideInstrument does the reverse. For turns the two shared places into a place for each tool. No
 * check here keeps a second tool away, so a step must remove its tool before the next one is
 * shown.
 */
namespace Game.MiniGames.Garden.Bonsai.Tools;

/// <summary>Brings the tools to the child one at a time, and takes them away again.</summary>
sealed class BonsaiInstrumentsProvider : Component
{
    const float ShowSeconds = 0.6f;

    /// <summary>
    /// Filled in AddTo; a type without an entry makes ShowInstrument throw.
    /// </summary>
    readonly Dictionary<BonsaiInstrumentType, BonsaiInstrument> tools = [];
    Vector2 show, hide;

    /// <param name="show">The place on the table where a tool stands.</param>
    /// <param name="hide">The place beyond the screen from where it comes.</param>
    public static BonsaiInstrumentsProvider AddTo(Node root, Vector2 show, Vector2 hide)
    {
        var node = root.Add("Tools");
        var provider = node.Add(new BonsaiInstrumentsProvider { show = show, hide = hide });
        // Registers the tool and returns it, so that its animator can be added to the same node,
        // where the steps look for it.
        BonsaiInstrument Add(BonsaiInstrumentType type, string[] pictures, Vector2 size, Vector2 tip = default, float lean = 0) =>
            provider.tools[type] = BonsaiInstrument.AddTo(node, type, pictures, size, tip, lean);

        Add(BonsaiInstrumentType.SoilPack, ["soil-pack"], new(1.9f, 2.4f)).Node.Add<SoilPackAnimator>();
        Add(BonsaiInstrumentType.Shovel, ["shovel"], new(1.2f, 2.9f), ShovelAnimator.Blade).Node.Add<ShovelAnimator>();
        Add(BonsaiInstrumentType.Seed, ["seed"], new(1.2f, 1.5f)).Node.Add<SeedAnimator>();
        // The tip lies down and to the left of the tool's middle. A tool called to a finger is
        // offset by the opposite, here (1.5, 1.75), so its water falls at the finger.
        Add(BonsaiInstrumentType.WateringCan, ["watering-can"], new(2.4f, 1.7f), new(-1.5f, -1.75f))
            .Node.Add(new PouringAnimator { Angle = 34, Mouth = new(-1.95f, -0.35f), Drops = BonsaiEffects.Water });
        Add(BonsaiInstrumentType.Fertilizer, ["fertilizer"], new(1.4f, 2), new(-0.4f, -1.95f))
            .Node.Add(new PouringAnimator { Angle = 160, Mouth = new(-0.34f, -0.9f), Drops = BonsaiEffects.Food, Shakes = true });
        Add(BonsaiInstrumentType.Insecticide, ["insecticide"], new(1.6f, 2.6f), InsecticideAnimator.SprayPoint)
            .Node.Add<InsecticideAnimator>();
        Add(BonsaiInstrumentType.Wire, ["wire"], new(1.9f, 1.7f)).Node.Add<WireAnimator>();
        // Pictures are drawn in the order of the array, so the back half must come first. The lean
        // turns only the graphics, not the tool's own node.
        Add(BonsaiInstrumentType.ScissorsWire, ["scissors-wire-back", "scissors-wire-front"], new(1.8f, 2.3f), new(-0.51f, 0.61f), 40)
            .Node.Add<WireScissorsAnimator>();
        Add(BonsaiInstrumentType.ScissorsLeaves, ["scissors-leaves-back", "scissors-leaves-front"], new(2.2f, 2.7f), new(-0.84f, 1), 40)
            .Node.Add<LeavesScissorsAnimator>();
        provider.tools[BonsaiInstrumentType.ScissorsLeaves].Aside = 0.8f;
        // Only a parking place: ShowInstrument sets the start again, with the tool's own offset.
        foreach (var tool in provider.tools.Values) (tool.Node.Position, tool.Node.Active) = (hide, false);
        return provider;
    }

    /// <summary>Slides a tool onto the table. The child can take it when it lies there, and it returns there after a miss.</summary>
    public async Task<BonsaiInstrument> ShowInstrument(BonsaiInstrumentType type)
    {
        var tool = tools[type];
        tool.Node.Active = true;
        // Dragging is off during the slide, so the child can't pull at a tool that is still being
        // moved.
        tool.DragNDrop.EnableDrag(false);
        tool.Node.WorldPosition = For(tool, hide);
        tool.Node.Require<DraggableShadow>().Show();
        await Slide(tool, For(tool, show), Ease.OutBack);
        // Must come after the slide; saved earlier, a missed tool would return to the place beyond
        // the screen.
        tool.DragNDrop.SaveCurrentPositionAsReturn();
        tool.DragNDrop.EnableDrag(true);
        return tool;
    }

    public async Task HideInstrument(BonsaiInstrument tool)
    {
        tool.DragNDrop.EnableDrag(false);
        await Slide(tool, For(tool, hide), Ease.InSine);
        // Switched off only after the slide, so the child sees the tool leave.
        tool.Node.Active = false;
    }

    /// <summary>
    /// Lifts the tool by the depth of its foot, so that the foot and not the middle stands at the
    /// place's height. With a foot at -1.3 and 0.8 aside, the middle stands 0.8 to the right and
    /// 1.3 above.
    /// </summary>
    static Vector2 For(BonsaiInstrument tool, Vector2 place) => place + new Vector2(tool.Aside, -tool.Foot.Y);

    /// <summary>Hides a tool that stays in the pot or on the tree.</summary>
    public static void DisappearInstrument(BonsaiInstrument tool) => tool.Node.Active = false;

    /// <summary>
    /// Coming and going share the sound and the 0.6 seconds; only the ease differs.
    /// </summary>
    static async Task Slide(BonsaiInstrument tool, Vector2 to, Ease ease)
    {
        AudioController.PlaySound("bonsai-tool");
        await tool.Node.MoveTo(to, ShowSeconds).With(ease);
    }
}
