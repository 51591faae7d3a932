/*
 * Build sets up two cameras and then a set of independent exhibits, each made by its own Add
 * method under its own node. AddIcon is the shared builder for the icon sprites in the world. Most
 * of the behaviour comes from components that are handed the nodes they act on, so the nodes are
 * made first and wired afterwards. AddPresents also builds the canvas, whose buttons drive the
 * presents, the particles and the touch blocker.
 */
namespace Yard.GameKit;

/// <summary>
/// A party with more pieces that no game uses: balloons that drift off, a ball on a short leash, guests in random clothes, presents that
/// can be mixed up and tidied, a list whose arrow disappears at the end, a moon before which nothing can stand, and a camera that zooms out
/// at the start.
/// </summary>
public sealed class PartyYard : Scene
{
    /// <summary>
    /// Number of the layer kept for things drawn over the rest. As a mask it is 1 &lt;&lt; 5 = 32.
    /// </summary>
    const int OverAll = 5;

    static readonly string[] presents = ["wrapped-gift", "teddy-bear", "crown"],
        wishes = ["bicycle", "balloon", "cookie", "trophy", "handbag", "sun"];

    protected override void Build()
    {
        var wall = Root.Add("Wall").Add(new Sprite("ui/loading/background", -100));
        // Leaves out bit 5, so this camera skips what lies on the OverAll layer.
        var view = Root.Add("Camera").Add(new Camera { Layers = ~(1 << OverAll) });
        view.Node.Add(new CameraFitSprite(wall, FitType.FirstSmall));
        view.Node.Add(new CameraPreview { InitialOrtho = 3, Delay = 0.5f });
        // Draws the OverAll layer alone, after the main camera. The null background keeps it from
        // painting over the picture already there, and it is given the main camera to follow, so
        // that the moon keeps in step while the view zooms.
        Root.Add("Over").Add(new Camera { Layers = 1 << OverAll, DrawOrder = 1, Background = null }).Node.Add(new CustomCameraFollow(view));
        AddIcon(Root, "crescent-moon", new(6.4f, 3.6f)).Layer = OverAll;

        AddBalloons(Root.Add("Balloons", new(-6, 0.5f)));
        AddBall(Root.Add("Leash", new(3.4f, -1.8f)));
        AddGuests();
        AddPresents(Root.Add("Presents", new(-0.8f, 2.6f)));
    }

    static Node AddIcon(Node parent, string icon, Vector2 place = default)
    {
        var node = parent.Add(icon, place);
        node.Scale = new(2.6f);
        node.Add(new Sprite("icons/" + icon, 1));
        return node;
    }

    /// <summary>Adds balloons, which get their strings and a push a moment after the start.</summary>
    static void AddBalloons(Node corner)
    {
        var hand = corner.Add("Hand", new(0, -2.5f));
        // Both lists are filled in the same pass, so string i belongs to balloon i. Keep them in
        // step, as DecorBaloonLine receives them as a pair.
        var (strings, balloons) = (new List<Line>(), new List<Body>());
        for (var i = 0; i < 3; i++)
        {
            // Places the balloons at (-1.3, 1), (0, 1.6) and (1.3, 1), the middle one higher.
            var balloon = AddIcon(corner, "balloon", new(i * 1.3f - 1.3f, 1 + i % 2 * 0.6f));
            balloon.Add(new CircleCollider(0.2f));
            balloons.Add(balloon.Add(new Body { GravityScale = 0, Drag = 1.5f, FixedRotation = true }));
            strings.Add(corner.Add("String").Add(new Line { Width = 0.04f, Colors = [Color.Hex("#8A6BB0")] }));
            strings[^1].Node.Add(new RuntimeLineRenderer(hand, balloon));
        }
        corner.Add(new DecorBaloonLine(strings, balloons));
    }

    /// <summary>Adds a ball that can be dragged within the dotted ring, and falls when it is let go. A ring shows where it bumps.</summary>
    static void AddBall(Node leash)
    {
        // Used for both the drawn ring and the drag limit, so that the ring shows the true reach.
        const float length = 1.8f;
        StrokedOutline.AddFigure(leash, 24, length, 0.06f);
        // The floor's top edge is at -2.4 + 0.2 = -2.2, below the ring's lowest point at -1.8, so
        // a ball that is let go can drop out of the ring before it bumps.
        leash.Add("Floor", new(0, -2.4f)).Add(new BoxCollider(7, 0.4f));
        var ball = AddIcon(leash, "volleyball");
        ball.Add(new CircleCollider(0.22f) { Bounce = 0.5f });
        ball.Add(new Body());
        ball.Add(new BoundedDraggableObject { DragZone = leash, Radius = length });
        ball.Add<CollisionObserver>().OnCollideEnter += _ => Particles.Show(Effects.Tap, ball.WorldPosition);
    }

    void AddGuests()
    {
        for (var i = 0; i < 3; i++)
        {
            var guest = Root.AddDoll(ReadyDolls.Look(i), new(i * 1.5f - 4.6f, -4.6f), size: 0.3f).Node;
            // Range(0, 6) offers outfit_0 to outfit_5.
            guest.Add(new AvatarRandomSkinSetter(
                (ItemType.Dress, [.. Enumerable.Range(0, 6).Select(number => $"outfit/outfit_{number}")])));
            guest.Add<AnimatorRandomCycleOffset>();
        }
    }

    void AddPresents(Node shelf)
    {
        var things = presents.Select((icon, i) => AddIcon(shelf, icon, new(i * 1.6f - 1.6f, 0))).ToArray();
        // Taken before a button can move anything. The order matches things, which lets the tidy
        // button pair them with Zip.
        var tidy = things.Select(TransformData.Local).ToArray();
        // Relative to the shelf, since it is assigned to the local Position of the presents.
        var anywhere = new VectorRange(new(-2.5f, -1), new(2.5f, 1));
        var cheer = new CompositeTweenEffect(CompositeMode.Append,
            [.. things.Select(thing => (thing, (TweenEffect)new Jump { Duration = 0.3f }))]);
        var moments = shelf.Add<AnimationEventHandler>();
        // The name must be the same as the one the star button passes to EventHandler once the
        // jumps are done.
        moments.AddEvent("landed", () => Particles.Show(Effects.Stars, shelf.WorldPosition));
        var steam = shelf.Add("Steam", new(0, -1)).Add(new Particles(Effects.Hearts with { Loops = true, Rate = 3, Burst = 0 }));
        // A child of Steam, so it lies in the branch headed by the ParticleAlphaGroup that the
        // bubble and close buttons control.
        steam.Node.Add("More").Add(new Particles(Effects.Notes with { Loops = true, Rate = 2, Burst = 0 }));
        var mist = steam.Node.Add<ParticleAlphaGroup>();

        var canvas = Root.AddCanvas().Node;
        canvas.Add<GraphicRaycasterBlocker>();
        AddWishes(canvas);
        (string Icon, Action Do)[] buttons =
        [
            ("ui/symbols/restart", () => Array.ForEach(things, thing => thing.Position = anywhere.GetRandom())),
            ("ui/symbols/ok", () => Array.ForEach([.. things.Zip(tidy)], pair => pair.Second.ApplyAsLocal(pair.First))),
            ("icons/glowing-star", () => cheer.Play().OnDone(() => moments.EventHandler("landed"))),
            ("icons/bubbles", () => mist.SetAlpha(0.3f)), ("ui/symbols/close", () => mist.PlayParticle(false)),
            ("icons/sleeping-face", () =>
            {
                // Takes the blocker off now and puts it back after a delay of 2.
                GraphicRaycasterBlocker.DisableBlocker();
                this.Invoke(GraphicRaycasterBlocker.EnableBlocker, 2);
            }),
        ];
        // Six buttons stand 140 apart, from -350 to 350. The action is read from the array here
        // and not at the press, so the changing i does no harm.
        for (var i = 0; i < buttons.Length; i++)
            canvas.AddButton("ui/buttons/round-neutral", buttons[i].Icon, position: new(i * 140 - 350, 90), size: new(126, 134),
                at: At.Bottom, clicked: buttons[i].Do);
    }

    static void AddWishes(Node canvas)
    {
        var list = canvas.AddList("Wishes", new(170, 520), new(-120, 0), At.Right);
        // The pictures take no touches themselves, so that a drag begun on one is left to the
        // list.
        foreach (var wish in wishes) list.Content.Node.AddImage("icons/" + wish, size: new(130)).TakesTouches = false;
        // Added to the canvas and not to the list's content, so the arrow stays in place while the
        // wishes scroll. The function passes the scroll place on unchanged as the measure for its
        // alpha.
        canvas.AddImage("ui/symbols/next", new(-120, -300), new(80), At.Right, "Arrow")
            .Node.Add(new ImageAlphaControlByScroll(list, place => place));
    }
}
