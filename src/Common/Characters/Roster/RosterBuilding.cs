/*
 * Builds the roster's node tree in code and hands the finished parts to one another through their
 * init properties. AddRoster puts the tray on a canvas, with the row, the show button and the
 * drag-back sign inside it, and the popup for a full hall beside it. The question panel gets a
 * canvas of its own. Parts are made before whatever takes them, so TestDollList, which ties them
 * to the floor, is added last.
 */
namespace Common.Characters.Roster;

/// <summary>The whole row of dolls with all that belongs to it, for any floor.</summary>
public static class RosterBuilding
{
    const int CanvasOrder = 20, AskOrder = 70;

    /// <summary>The tray is higher than what can be seen of it, because it swings a little when it comes up.</summary>
    const float TrayHeight = 380, TrayFoot = 60;

    /// <summary>How far the tray reaches beyond the screen's sides, so that the soft edge of its picture can't be seen.</summary>
    const float TraySide = 11;

    static readonly Color dusk = Color.Hex("#321458");

    extension(Node root)
    {
        /// <param name="places">The places where dolls stand when the floor starts.</param>
        /// <param name="cameraY">The camera's height while the row is hidden.</param>
        public TestDollList AddRoster(IReceptionFloor floor, IReadOnlyList<Vector2>? places = null, float cameraY = 0)
        {
            var canvas = root.AddCanvas("Roster", CanvasOrder).Node;
            var tray = AddTray(canvas);
            var scroll = AddRow(tray);
            var button = AddShowButton(tray);
            var lifted = canvas.AddStage("Lifted").Add(new LiftedDoll());
            AddPopup(canvas, floor.MaxDollsInScene);
            canvas.Add(new MaxPersonInScene { Floor = floor });
            canvas.Add(new ZeroPersonInScene { Floor = floor });
            // Both are positions of the tray's lower edge. Shown at -60, 380 - 60 = 320 units
            // stand above the screen's edge; hidden at -380, the tray's top is level with it and
            // the button still shows.
            var mover = tray.Add(new PanelMover { ShowPosition = new(0, -TrayFoot), HidePosition = new(0, -TrayHeight) });
            var panel = canvas.Add(new TestShowButton { PanelMover = mover, Button = button, Scroll = scroll, DefaultY = cameraY });
            // All 30 slots exist from the start, since TestDollList.Load uses a doll's saved
            // SiblingIndex as a position in this list; ShowSlots then hides the surplus empty
            // ones.
            var slots = Enumerable.Range(0, TestDollList.MostDolls).Select(_ => AddSlot(scroll.Content.Node)).ToList();
            return canvas.Add(new TestDollList
            {
                Floor = floor,
                Slots = slots,
                Cards = new(scroll, lifted),
                Lifted = lifted,
                Panel = panel,
                AskPanel = AddAskPanel(root),
                DragBack = AddDragBack(tray),
                ActiveDollSpawnPositions = places ?? [],
            });
        }
    }

    static Node AddTray(Node canvas)
    {
        var tray = canvas.AddImage("ui/roster/tray", at: At.Bottom, name: "Tray").Node;
        // The bottom pivot makes the tray's position that of its lower edge, as the mover expects.
        // Between the two lower anchors, the width is an addition: 2 * 11 = 22 units, 11 on each
        // side.
        tray.Frame.Pivot = At.Bottom;
        (tray.Frame.AnchorMin, tray.Frame.AnchorMax, tray.Frame.Size) = (At.BottomLeft, At.BottomRight, new(2 * TraySide, TrayHeight));
        return tray;
    }

    static ScrollView AddRow(Node tray)
    {
        var scroll = tray.AddList("Row", DollCards.Size, isHorizontal: true, spacing: 2, rims: new(14, 0, 14, 0));
        // The last inset is 8 + 60 = 68, because the lowest 60 units of the open tray lie below
        // the screen.
        scroll.Node.Frame.Inset(new(30, 44, 30, 8 + TrayFoot));
        return scroll;
    }

    static Button AddShowButton(Node tray)
    {
        // Anchored to the tray's top, the button travels with it, and starts at the height for a
        // hidden row.
        var button = tray.AddButton("ui/buttons/round-primary", position: new(150, TestShowButton.ButtonHigh),
            at: At.TopLeft, name: "Dolls");
        var faces = button.Face!.Node.AddFrame("Faces", size: new(124)).Node;
        faces.Add(new FrameMask { Radius = 62 });
        var stage = faces.AddStage("Stage", new(0, -218));
        AddFace(stage, 0.25f, ("hair", "hair_7"), ("outfit", "outfit_1"), ("eyes", "plain"), ("body", "middle"), ("head", "middle"));
        AddFace(stage, -0.2f, ("hair", "hair_2"), ("outfit", "outfit_3"));
        return button;
    }

    static void AddFace(Node stage, float x, params (string Part, string Name)[] wears)
    {
        var node = stage.Add("Face", new(x, 0));
        node.Scale = new(0.34f);
        var doll = node.Add(new Skeleton("doll", "front") { Speed = 0.6f });
        foreach (var (part, name) in wears) doll.Wear(part, name);
        doll.Play("idle_0");
    }

    static VisualDollID AddSlot(Node row)
    {
        var slot = row.AddFrame("Slot", size: DollCards.Size).Node;
        var shadow = slot.AddButton("ui/roster/slot", name: "Shadow");
        var silhouette = shadow.Node.AddImage("ui/roster/silhouette", new(0, 7));
        silhouette.TakesTouches = false;
        var plus = shadow.Node.AddImage("ui/buttons/round-positive", new(0, -64), new(88, 94), name: "Add");
        plus.TakesTouches = false;
        plus.Node.AddImage("ui/symbols/plus", new(0, 5), new(62)).TakesTouches = false;
        var away = shadow.Node.AddFrame("Away", new(0, 12), new(150)).Node;
        away.Add(new AlphaGroup { Alpha = 0.38f });
        return slot.Add(new VisualDollID
        {
            Shadow = shadow, AddMark = plus.Node, Silhouette = silhouette.Node,
            Away = away.Add(new AvatarVisualComponent())
        });
    }

    static TestDragBack AddDragBack(Node tray)
    {
        // The lower inset of 60 - 20 = 40 lets the glow run 20 units past the screen's edge while
        // the tray is open.
        var panel = tray.Add("Back").Add(new Frame().Inset(new(6, 12, 6, TrayFoot - 20))).Node;
        panel.Add(new Image("ui/buttons/selected-glow") { Mode = ImageMode.Sliced, TakesTouches = false });
        var arrow = panel.AddImage("ui/buttons/round-positive", new(0, 40), name: "Arrow");
        var sign = arrow.Node.AddImage("ui/symbols/arrow", new(0, 8), new(116));
        (sign.Node.Rotation, sign.TakesTouches, arrow.TakesTouches) = (-90, false, false);
        return tray.Add(new TestDragBack { BackPanel = panel, Arrow = arrow.Node });
    }

    /// <summary>Adds the panel for a full hall: the faces of all dolls in it, and below them the way back into the row.</summary>
    static void AddPopup(Node canvas, int mostDolls)
    {
        const float step = 158;
        var panel = canvas.AddImage("ui/panels/dialogue", new(0, 130), new(mostDolls * step + 150, 320), name: "Full").Node;
        // Centres the faces: for 4 dolls they lie at -237, -79, 79 and 237, where 2f keeps the
        // half step. PopupMaxPersonInScene takes the middle face by index, so there must be at
        // least one.
        var faces = Enumerable.Range(0, mostDolls).Select(i => AddGuest(panel, new((i - (mostDolls - 1) / 2f) * step, -6))).ToList();
        // Has to be a child of the same panel as the guests' slots, because LeadHome moves a slot
        // to this card's local position.
        var card = panel.AddImage("ui/roster/card-common", new(0, -268), new Vector2(208, 256) * 0.72f);
        card.Node.AddImage("ui/roster/silhouette", new(0, 5), new(100)).KeepsShape = true;
        var arrow = panel.AddImage("ui/buttons/round-positive", new(0, -142), new(120, 128));
        arrow.Node.AddImage("ui/symbols/arrow", new(0, 6), new(84)).Node.Rotation = -90;
        // The popup sits on the canvas, because PulsePanel switches its own node off, while the
        // popup must stay enabled to hear that the hall is full.
        canvas.Add(new PopupMaxPersonInScene { PulsePanel = panel.Add(new PulsePanel()), Faces = faces, Home = card.Node });
    }

    /// <summary>
    /// LeadHome moves the parent of the avatar's node, so the window must stay directly inside the
    /// slot for picture and face to travel together.
    /// </summary>
    static AvatarVisualComponent AddGuest(Node panel, Vector2 at)
    {
        var slot = panel.AddImage("ui/panels/slot-selected", at, new(172)).Node;
        var window = slot.AddFrame("Guest", new(0, 3), new(116)).Node;
        window.Add(new FrameMask { Radius = 26 });
        return window.Add(new AvatarVisualComponent());
    }

    public static TestAskPanel AddAskPanel(Node root)
    {
        var canvas = root.AddCanvas("Ask", AskOrder).Node;
        var background = canvas.AddCurtain(dusk);
        var panel = canvas.AddImage("ui/panels/dialogue", size: new(960, 840), name: "Panel").Node;
        var title = panel.AddLabel("", new(0, 296), 46, box: new(780, 120), name: "Title");
        // TestAskPanel.Show switches the stage's parent on or off, so the stage must hang directly
        // on the arch for both to vanish when the question is about no doll.
        var arch = panel.AddImage("ui/roster/stage-common", new(0, -64), new(320, 512));
        var keep = panel.AddButton("ui/buttons/round-positive", "ui/symbols/back", position: new(290, -64),
            size: new(210, 224), name: "Keep");
        // Going back counts as pressing Keep; if the question has no cancel action, Answer gets
        // null and the panel stays open.
        canvas.Add(new ClosesOnBack(keep.Click));
        return canvas.Add(new TestAskPanel
        {
            Background = background,
            Panel = panel,
            Title = title,
            Stage = arch.Node.AddStage("Stage", new(0, -182)),
            ConfirmButton = panel.AddButton("ui/buttons/round-danger", "ui/symbols/delete", position: new(-290, -64), size: new(210, 224),
                name: "Throw away"),
            CancelButton = keep,
        });
    }
}
