/*
 * Shows a question over the gallery, with the picture concerned drawn by a CollectionItem of its
 * own. Show fills and opens it, and Hide closes it, also from the back button.
 */
namespace Game.MiniGames.Fashion.Collections;

/// <summary>Asks before a picture is deleted: shows it once more, large, between a bin and the way back.</summary>
sealed class DeleteAskPanel : Component
{
    const float Seconds = 0.3f;

    CollectionItem picture = null!;
    Node panel = null!;

    /// <summary>
    /// A tap on the bin only raises this. The panel deletes nothing and stays open until Hide is
    /// called.
    /// </summary>
    public event Action? YesPressed;

    public static DeleteAskPanel AddTo(Node root)
    {
        // Order 40 puts the question above the categories panel, which has 30.
        var canvas = root.AddCanvas("Delete?", order: 40).Node;
        var ask = canvas.Add(new DeleteAskPanel());
        canvas.Add(new ClosesOnBack(ask.Hide));
        return ask;
    }

    protected override void OnCreate()
    {
        Node.AddCurtain(Color.Hex("#4B2C6B").WithAlpha(0.5f));
        panel = Node.AddImage("ui/panels/dialogue", size: new(1240, 880), name: "Panel").Node;
        picture = CollectionItem.AddTo(panel, 0);
        panel.AddButton("ui/buttons/round-danger", "ui/symbols/delete", position: new(-430, 0), size: new(210, 224), name: "Yes",
            clicked: () => YesPressed?.Invoke());
        panel.AddButton("ui/buttons/round-positive", "ui/symbols/back", position: new(430, 0), size: new(210, 224), name: "No",
            clicked: Hide);
        Node.Active = false;
    }

    FadesAway Whole => field ??= Node.Add<FadesAway>();

    public void Show(object content)
    {
        Whole.Open();
        // The item's pivot is at its bottom and it is 690 high, so -345 centres it.
        picture.Node.Frame.Position = new(0, -345);
        // The 0 is no index into the collection; the content alone decides what is seen.
        picture.UpdateDisplayContent(0, content);
        AudioController.PlaySound("sfx_central_panel_appearance");
        panel.ScaleTo(1, Seconds).From(new(0.6f)).With(Ease.OutBack);
    }

    public void Hide() => Whole.Close();
}
