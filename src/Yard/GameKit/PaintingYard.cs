/*
 * Build puts a doll on the left and a nail-shaped sheet on the right, and gives them separate
 * painters. DollPainter hangs rubbing processes on the doll's parts and soaps her cheek, while
 * SheetPainter works with the process and colour it was last handed. The tool buttons replace both
 * on SheetPainter and leave the doll's processes alone.
 */
namespace Yard.GameKit;

/// <summary>
/// The painting kit: a doll whose lips, brows and hair take another colour under the finger, whose cheeks foam, and a sheet for all the
/// tools.
/// </summary>
public sealed class PaintingYard : Scene
{
    static readonly string[] glitter = ["effects/star", "effects/heart"];

    protected override void Build()
    {
        Root.Add("Camera").Add(new Camera { Background = Color.Hex("#FFE3EE") });
        var doll = Root.Add("Doll", new(-4.6f, -14)).Add(new Skeleton("doll", "front") { SortingOrder = 1 });
        doll.Node.Scale = new(2.4f);
        doll.Wear("hair", "hair_10");
        Root.Add(new DollPainter(doll));

        var sheet = Root.Add("Sheet", new(4.5f, 0));
        var paint = sheet.Add("Paint");
        paint.Add(new Sprite { SortingOrder = 1 });
        paint.Scale = new(1.4f);
        paint.Add(new BoxCollider(4, 5));
        APaintProcessController.MakeWorkSpace(paint);
        var surface = paint.Add<PaintingTexture>();
        surface.SetTextureTransparent(Picture.Load("minigames/salon/nails/nail-shape"));
        var painter = Root.Add(new SheetPainter { PaintingTexture = surface });

        var canvas = Root.AddCanvas("Tools").Node;
        (string Icon, Func<IPaintProcess> Tool)[] tools =
        [
            ("icons/nail-polish", () => new MattedNailPolishing()),
            ("icons/sponge", () => new Cleaning()),
            ("effects/star", () => new StarsNailPolishing(glitter) { Step = 0.5f, MaxCount = 200 }),
            ("effects/dot", () => new SprayPolishing("effects/puff") { Step = 0.2f, MaxCount = 200, IsTinted = true }),
            ("effects/ring", () => new Smudge()),
        ];
        // The five buttons are centred on the middle one: 150 * (i - 2) gives -300, -150, 0, 150
        // and 300.
        for (var i = 0; i < tools.Length; i++)
        {
            // The copy is taken while i is still in range. A lambda that read tools[i] when
            // pressed would find i at 5, past the end of the array.
            var tool = tools[i].Tool;
            canvas.AddButton("ui/buttons/round-neutral", tools[i].Icon, position: new(150 * (i - 2), 90), at: At.Bottom, clicked: () =>
            {
                // The factory runs at each press, so picking the same tool twice starts a new
                // process, with a newly drawn colour.
                painter.SetProcess(tool());
                painter.SetColor(Color.Hex(Chance.Pick(["#F4558E", "#36BFB4", "#F6B73C", "#8F7BF0"])));
            });
        }
        // Sets a first tool and colour, so that the sheet does not depend on a button being
        // pressed first.
        painter.SetProcess(new MattedNailPolishing());
        painter.SetColor(Color.Hex("#F4558E"));
    }

    sealed class SheetPainter : APaintProcessController
    {
        protected override void Save() { }

        /// <summary>
        /// Limits painting to the right half of the world. The doll stands at X -4.6 and the sheet
        /// at 4.5, so a finger on the doll leaves the sheet alone.
        /// </summary>
        protected override bool AdditionalConditions() => Camera.Main!.ToWorld(Pointer.Position).X > 0;
    }

    /// <summary>New lips, brows and hair come out under the finger, and soap foams on the cheeks.</summary>
    sealed class DollPainter(Skeleton doll) : Component
    {
        /// <summary>
        /// Filled in OnStart; OnUpdate uses it without a null check.
        /// </summary>
        FoamController foam = null!;

        protected override void OnStart()
        {
            Offer("mouth", "mouth_3", 16, "mouth");
            Offer("hair", "hair_11", 60, "hair_top", "hair_front", "hair_back");
            var cheek = doll.Node.Add("Cheek");
            cheek.Add(new BoneFollower(doll, "mouth"));
            foam = FoamController.AddTo(cheek.Add("Foam"), [new(-0.6f, 0.2f), new(-0.4f, 0), new(0.5f, 0.1f), new(0.7f, 0.2f)],
                "effects/bubble", 0.7f, 5);
        }

        void Offer(string part, string next, float radius, params string[] slots)
        {
            // One part may be drawn in several slots, as the hair is in three. Each piece that
            // Uncover returns gets its own rubbing process, switched on at once.
            foreach (var painted in WornPart.Uncover(doll, part, next, slots))
                painted.Node.Add(new RubProcessModel(painted, RubKind.Uncover, radius, "sfx_paint_lips")).Enable(true);
        }

        protected override void OnUpdate()
        {
            // Soaps the stretch from the pointer's previous place to its present one, not a single
            // point, so a quick swipe leaves no gaps.
            if (Pointer.IsDown)
                foam.Soap(Camera.Main!.ToWorld(Pointer.Position - Pointer.Moved), Camera.Main!.ToWorld(Pointer.Position), 0.6f);
        }
    }
}
