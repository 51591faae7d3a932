namespace Common.Characters.Roster;

/// <summary>Makes cards: a box whose colour tells how rare the doll is, and the doll looking out of its window.</summary>
public sealed class DollCards(ScrollView scroll, LiftedDoll lifted)
{
    public static readonly Vector2 Size = new(208, 256);

    static readonly Vector2 window = new(156, 194);

    /// <summary>
    /// The doll is as large as on the floor, so it can come out of the box; the window's edge hides it from the waist down.
    /// </summary>
    const float DollSize = 0.355f;
    const float DollPlace = -2.2f;

    public ChoiseDoll Add(VisualDollID slot, int id, DollTypeBuy dollTypeBuy)
    {
        var card = slot.Node.AddFrame("Card", size: Size).Node;
        var face = card.AddButton("ui/roster/card-" + KindOf(dollTypeBuy), name: "Face");
        var view = card.AddFrame("Window", new(0, 7), window).Node;
        view.Add(new FrameMask { Radius = 32 });
        var doll = view.AddStage("Stage").AddDoll(id, new(0, DollPlace), size: DollSize);
        doll.Doll.Play("idle_0").Time = Chance.Range(0f, 3);
        var glow = card.AddImage("ui/buttons/selected-glow", new(0, 7), Size + new Vector2(30, 20), name: "Selected");
        glow.TakesTouches = false;
        var delete = card.AddButton("ui/buttons/round-neutral", "ui/symbols/delete", position: new(74, 96),
            size: new(62, 66), name: "Delete");
        delete.Node.Add(new AlphaGroup { Alpha = 0.8f });
        return card.Add(new ChoiseDoll
        {
            Index = id,
            Doll = doll,
            Window = view,
            DollTypeBuy = dollTypeBuy,
            Scroll = scroll,
            Lifted = lifted,
            Face = face,
            Selected = glow.Node.Add<AlphaGroup>(),
            DeleteButton = delete,
        });
    }

    /// <summary>The kind's name within the names of pictures.</summary>
    public static string KindOf(DollTypeBuy dollTypeBuy) => dollTypeBuy switch
    {
        DollTypeBuy.Rare => "rare",
        DollTypeBuy.Uncommon => "uncommon",
        _ => "common",
    };
}
