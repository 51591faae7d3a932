/*
 * Draws one picture of a collection in one of three ways, depending on the type of the content it
 * is given. OnCreate builds all three sets of images once, and UpdateDisplayContent then switches
 * between them, so the same box can be filled again and again as the ring turns. Taps are only
 * passed on through Tapped; the list decides what they do.
 */
namespace Game.MiniGames.Fashion.Collections;

/// <summary>A frame on the ledge, which shows a picture in the way of its collection.</summary>
sealed class CollectionItem : Component
{
    static readonly Vector2 size = new(600, 690);

    Node frame = null!, portrait = null!;
    Image back = null!, item = null!, logo = null!, photo = null!, photoFrame = null!, photoBack = null!, print = null!;
    Label text = null!;

    public event Action? Tapped;

    /// <summary>The button that removes the picture, after a question.</summary>
    public Button DeleteButton { get; private set; } = null!;

    /// <summary>
    /// The index last shown here, by which the list finds the box in the middle; -1 matches no
    /// picture before the first filling.
    /// </summary>
    public int ContentID { get; private set; } = -1;

    public static CollectionItem AddTo(Node list, int number)
    {
        var box = list.AddFrame("Picture" + number, size: size);
        // With the pivot at the bottom, the box's position is the place where it stands, so a
        // caller that wants it centred must lower it by half its height.
        box.Pivot = At.Bottom;
        box.Node.Add(new Image { Tint = Color.Clear });
        return box.Node.Add(new CollectionItem());
    }

    protected override void OnCreate()
    {
        Node.Add(new Button()).Clicked += () => Tapped?.Invoke();
        frame = Node.AddFrame("Frame", new(0, 0), new(600, 670)).Node;
        back = Show(frame, "Back", default, new(600, 670));
        item = Show(frame, "Item", new(0, 46), new(430, 440));
        logo = Show(frame, "Logo", new(-118, -258), new(52));
        text = frame.AddLabel("", new(20, -258), 38, box: new(220, 56));
        portrait = Node.AddFrame("Portrait", default, new(600, 670)).Node;
        photoBack = Show(portrait, "Back", new(0, 10), new(452));
        photo = Show(portrait, "Photo", new(0, 10), new(452));
        photoFrame = Show(portrait, "Frame", default, new(600, 670));
        print = Show(Node, "Print", default, new(600, 690));
        DeleteButton = Node.AddButton("ui/buttons/round-danger", "ui/symbols/delete", position: new(252, -250), size: new(120, 128),
            name: "Delete");
        DeleteButton.Node.Active = false;
    }

    static Image Show(Node parent, string name, Vector2 at, Vector2 size)
    {
        var image = parent.AddFrame(name, at, size).Node.Add(new Image { KeepsShape = true });
        // Touches go past the pictures, so that they reach the button on the box itself.
        image.TakesTouches = false;
        return image;
    }

    public void UpdateDisplayContent(int id, object content)
    {
        // Exactly one of the three sets is shown for a known type of content, and none for another
        // type.
        ContentID = id;
        (frame.Active, portrait.Active, print.Node.Active) = (content is CollectionData, content is HairData, content is PhotoRoomData);
        switch (content)
        {
            case CollectionData data:
                (back.Picture, item.Picture, logo.Picture, text.Text) = (data.Back, data.Item, data.Logo, data.Text);
                item.Tint = data.IsEmpty ? Color.White.WithAlpha(0.28f) : Color.White;
                break;
            case HairData data:
                (photo.Picture, photoFrame.Picture, photoBack.Picture) = (data.Photo, data.Frame, data.PhotoBack);
                // An empty hair frame has no photo, so only its frame and back stay visible.
                photo.Node.Active = data.Photo != null;
                break;
            case PhotoRoomData data:
                print.Picture = data.Sprite;
                break;
        }
    }
}
