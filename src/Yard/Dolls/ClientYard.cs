/*
 * Build makes two large faces with different controllers and a whole doll between them, then a row
 * of buttons whose actions capture these controllers. The eye and lip buttons send the same order
 * to both faces, while the hair buttons reach only the doll in the middle. Painter works on the
 * lips of the plain face alone, through the surface it is given here.
 */
namespace Yard.Dolls;

/// <summary>
/// Two clients in close-up: a skeletal one, and one of plain pictures whose lips can be painted. The buttons move both faces. Between them
/// stands a whole doll, whose hair can be changed.
/// </summary>
public sealed class ClientYard : Scene
{
    /// <summary>
    /// The scale of both faces. With it the nodes stand far below the view, at y -12.4, so that the
    /// heads come into sight.
    /// </summary>
    const float Size = 2.1f;

    protected override void Build()
    {
        Root.Add("Camera").Add(new Camera { Background = Color.Hex("#FFE3EE") });
        var first = Root.Add("Skeletal", new(-4.4f, -12.4f));
        first.Scale = new(Size);
        first.Add(new Skeleton("doll", "front"));
        first.Add(new MixAndMatchAttachments());
        var skeletal = first.Add(new SkeletalBigHeadClientController());

        var whole = Root.Add("Whole", new(0, -2));
        whole.Scale = new(0.45f);
        whole.Add(new Skeleton("doll")).Play("client_idle");
        whole.Add(new SkeletalClientClothAndMakeUpStateController()).PutOn(TypeSetOnPersItems.Eyeshadows, 2);
        var attachments = whole.Add(new PersonageAttachmentsController());
        // Captured by the Hair button and kept between clicks. The first click passes 0, and each
        // later one the next number.
        var hair = 0;

        var second = Root.Add("Plain", new(4.4f, -12.4f));
        second.Scale = new(Size);
        var plain = BigHeadClientController.AddTo(second);
        (TypeSetOnPersItems Type, int Item)[] look =
        [
            (TypeSetOnPersItems.Skin, 0), (TypeSetOnPersItems.Hair, 12), (TypeSetOnPersItems.Eyes, 2), (TypeSetOnPersItems.Eyeslashes, 1),
            (TypeSetOnPersItems.Eyeshadows, 1), (TypeSetOnPersItems.Brows, 1), (TypeSetOnPersItems.Lips, 1),
            (TypeSetOnPersItems.Clothes, 10), (TypeSetOnPersItems.Earrings, 1),
        ];
        // Each type is put on by its own call, so the face is complete before the painter below
        // takes its lip surface.
        foreach (var (type, item) in look) plain.PutOn(type, item);
        // Holds the first lip surface as it is at this moment. The texture is set before the
        // process and the colour, which are what the painter uses on it.
        var painter = Root.Add(new Painter { PaintingTexture = plain.Pictures.Surfaces[TypeSetOnPersItems.Lips][0] });
        painter.SetProcess(new MattedNailPolishing { Width = 0.15f });
        painter.SetColor(Color.Hex("#8F7BF0"));

        var canvas = Root.AddCanvas().Node;
        (string Name, string Icon, Action Do)[] buttons =
        [
            ("Close", "icons/sleeping-face", () => { skeletal.CloseEyes(); plain.CloseEyes(); }),
            ("Open", "icons/eye", () => { skeletal.OpenEyes(); plain.OpenEyes(); }),
            ("Blink", "icons/winking-face", () => { skeletal.StartMoveBlink(); plain.StartBlink(); }),
            ("Lips", "icons/lipstick", () =>
            {
                // The plain face's number decides for both, so they match after a click even if
                // they differed before. It goes from 1 to 2, and from 5 back to 0.
                var lips = (plain.GetId(TypeSetOnPersItems.Lips) + 1) % 6;
                skeletal.PutOn(TypeSetOnPersItems.Lips, lips);
                plain.PutOn(TypeSetOnPersItems.Lips, lips);
            }),
            ("Hair", "icons/hair-pick", () => attachments.SetAttachmentOn(TypeSetOnPersItems.Hair, hair++)),
            ("No hair", "icons/scissors", () => attachments.SetAttachmentOff(TypeSetOnPersItems.Hair)),
        ];
        for (var i = 0; i < buttons.Length; i++)
            canvas.AddButton("ui/buttons/round-neutral", buttons[i].Icon, position: new(150 * (i - (buttons.Length - 1) / 2f), 90),
                at: At.Bottom, clicked: buttons[i].Do, name: buttons[i].Name);
    }

    sealed class Painter : APaintProcessController
    {
        /// <summary>
        /// Required by the base class. Left empty, so this painter stores nothing of what is
        /// painted.
        /// </summary>
        protected override void Save() { }
    }
}
