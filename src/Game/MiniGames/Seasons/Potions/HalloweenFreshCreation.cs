/*
 * Runs the game as a chain of events. SelectedCard prepares blender and glass and starts
 * FillBlender, which waits for the four pieces of fruit. The blender's CompleteMix then starts
 * BringCup, the end of the glass's animation starts ChooseStraw, and the chosen straw calls
 * Finish. Blender, glass and straws are created in OnCreate, where their events are connected, and
 * the later steps rely on them.
 */
using Common.Kit.FreshBar;
using Blender = Common.Kit.FreshBar.Blender;
using ItemType = Common.Kit.FreshBar.ItemType;
using Machine = Common.Kit.Kitchen.KitchenBlender;

namespace Game.MiniGames.Seasons.Potions;

/// <summary>Leads from the fruit through the blender into the glass, which then gets a straw.</summary>
sealed class HalloweenFreshCreation : StartGameManager
{
    const int Faces = 4, Pieces = 4;
    const float CupSize = 1.1f, PieceSize = 1.9f;

    static readonly StageArt art = HalloweenDrinkScene.Art;
    /// <summary>
    /// All offsets are in stage units: the blender is shown at table + beforePanel = (-1.8, -4) and
    /// hidden at (20, -4).
    /// </summary>
    static readonly Vector2 table = new(0, -4), unseen = new(20, 0), beforePanel = new(-1.8f, 0), cupPlace = new(-2.9f, -4);

    /// <summary>How far the blender moves, so that the glass can come.</summary>
    static readonly Vector2 aside = new(5.2f, 0);

    Node blenderCard = null!;
    Blender blender = null!;
    Fresh fresh = null!;
    TubuleManager straws = null!;
    PullPanel? content;
    Sprite face = null!;

    public required EventKitchen Kitchen { get; init; }

    protected override float Celebration => 2.3f;

    protected override void OnCreate()
    {
        // Starts the glass at x = -22.9, out of sight at the left, until BringCup moves it in.
        fresh = Node.Add("Cup", cupPlace - unseen).Add(new Fresh(art, 0) { Size = CupSize });
        blenderCard = Node.Add("BlenderCard");
        blender = blenderCard.Add("Blender").Add(new Blender
        {
            Cup = fresh, PictureOf = Fruits.PictureOf, JuiceOf = Fruits.JuiceOf, ShowPosition = table + beforePanel,
            HidePosition = table + unseen,
        });
        blender.CompleteMix += () => Run(BringCup);
        // Colours the juice before the glass's animation starts.
        blender.MovePartOnPosition += juice =>
        {
            fresh.SetColor(juice);
            fresh.StartAnimation();
        };
        fresh.IsFinished += () => Run(ChooseStraw);
        straws = TubuleManager.AddTo(Kitchen.Canvas, fresh, art);
        straws.IsFinished += Finish;
    }

    protected override void OnStart()
    {
        base.OnStart();
        // Decorates the Machine found below the blender, so it has to exist by now.
        Decorate(blender.Node.GetBelow<Machine>()!.Node);
        Kitchen.AddMat(fresh.Node, default, -2);
        art.Put(fresh.Node, "glass-0-shadow", order: -1);
        face = art.Put(fresh.Node, "cup-face-0", new(0, 2), 7);
        face.Node.Add(new SpriteRandomizer([.. Enumerable.Range(0, Faces).Select(number => Picture.Load(art[$"cup-face-{number}"]))]));
    }

    /// <summary>Gives the blender wings and a face, with its knob as the nose.</summary>
    static void Decorate(Node machine)
    {
        var nose = new Vector2(0, 0.78f - Machine.Foot);
        art.Put(machine, "blender-face", nose, 1);
        // A scale of -1 in x mirrors the left wing.
        foreach (var side in (float[])[-1, 1])
            art.Put(machine, "blender-wing", nose + new Vector2(side * 1.35f, -0.1f), -1).Node.Scale = new(side, 1);
    }

    protected override void SelectedCard(int id)
    {
        base.SelectedCard(id);
        var fruit = Fruits.Of(id);
        blender.Slot.Type = fruit;
        fresh.SetTop(Fruits.PictureOf(fruit));
        // There are six cards but four faces, so card 5 gets face 5 % 4 = 1.
        face.Picture = Picture.Load(art[$"cup-face-{id % Faces}"]); // the one on the card
        blender.ShowMoving();
        blender.SetFadeSprite();
        Run(() => FillBlender(fruit));
    }

    /// <summary>Lets the child fill the blender. Each piece of the fruit in the panel can be used once.</summary>
    async Task FillBlender(ItemType fruit)
    {
        // Gives the blender time to move in before the panel is built and the opening's place is
        // read from the slot.
        await Delay.Seconds(0.8f);
        List<int> left = [.. Enumerable.Range(0, Pieces)];
        content = PullPanel.AddTo(Kitchen.Canvas, [.. left.Select(piece => new ChoiceItem(piece, Fruits.PictureOf(fruit)))],
            PieceSize, name: "Fruits");
        Kitchen.Panels.InstrumentPanel = content.Mover;
        var machine = blender.Node.GetBelow<Machine>()!.Node;
        var opening = DragZoneObject.AddTo(machine, machine.FromWorld(blender.Slot.Node.WorldPosition), new CircleCollider(1.2f));
        var hints = DefaultHintService.Of(Node);
        // Each round waits for one piece, takes it out of the offer and moves the slot to its next
        // state, so the loop ends after four pieces.
        while (left.Count > 0)
        {
            hints.StartPullHint(content, opening);
            var piece = await content.Bring([opening], reach: blender.Slot.Offset);
            // Ends the hint for this piece, and the next round starts a new one.
            hints.CancelHint();
            piece.Node.Active = false;
            left.Remove(piece.Id);
            content.Offer(left);
            blender.Slot.NextState();
        }
    }

    /// <summary>Brings the cup when the blender has begun to mix.</summary>
    async Task BringCup()
    {
        // The panel is null until FillBlender has created it.
        content?.Hide();
        blender.IsFinished = true;
        // Moves the card, which is the blender's parent, and doesn't wait, so blender and glass
        // move together for a second.
        blenderCard.MoveTo(aside, 1).With(Ease.InOutSine);
        await fresh.Moving(cupPlace, 1);
    }

    async Task ChooseStraw()
    {
        // Not awaited either: the blender leaves while the glass moves to x = -2, and the straws
        // come after half a second.
        blenderCard.MoveXTo(unseen.X, 1).With(Ease.InSine);
        await fresh.Node.MoveXTo(-2, 0.5f).With(Ease.InOutSine);
        straws.Init(0);
    }

    /// <summary>Ends the game, and moves the camera close to the drink.</summary>
    public override void Finish()
    {
        base.Finish();
        fresh.Node.MoveXTo(0, 0.5f).With(Ease.InOutSine);
        // Frames x from -3.6 to 3.6 and y from -4.75 to 2.5. The glass moves to x = 0, the middle
        // of that box.
        Kitchen.ShowOff(new(table - new Vector2(3.6f, 0.75f), table + new Vector2(3.6f, 6.5f)), table + new Vector2(0, 4));
    }
}
