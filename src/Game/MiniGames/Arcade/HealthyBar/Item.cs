using ItemType = Common.Kit.FreshBar.ItemType;

namespace Game.MiniGames.Arcade.HealthyBar;

/// <summary>A piece of an ingredient that the child can take. Its <see cref="MoveController"/> decides where it may be put.</summary>
sealed class Item : Component
{
    const float Resting = 0.95f, LiftSeconds = 0.1f;
    const int Lifted = 100;

    readonly Vector2 startPosition;
    readonly int order;
    Sprite picture = null!;
    Tween? scaling;
    float size = 1;
    bool inScale;

    Item(Vector2 place, int order) => (startPosition, this.order) = (place, order);

    public ItemType Type { get; private set; }

    public DragNDrop2D Drag { get; private set; } = null!;

    /// <summary>Whether the piece lies on its plate and can be taken.</summary>
    public bool CanDrag { get; private set; }

    /// <param name="place">The piece's place on its plate.</param>
    public static Item AddTo(Node plate, Vector2 place, int order) => plate.Add("Item", place).Add(new Item(place, order));

    protected override void OnPlaced()
    {
        if (picture != null) return;
        picture = Node.Add("Picture").Add(new Sprite { SortingOrder = order });
        Node.Add(new BoxCollider { IsTrigger = true });
        Drag = Node.Add(new DragNDrop2D());
        Drag.OnStartDrag += Lift;
        Drag.OnReturnedBack += Settle;
    }

    /// <summary>Turns the node into a piece of an ingredient.</summary>
    /// <param name="width">The width in units, before <paramref name="scale"/>; 0 for the picture's own.</param>
    public void SetSettings(string sprite, ItemType type, float width = 0, float scale = 1)
    {
        (Type, size) = (type, scale);
        picture.Picture = Picture.Load(sprite);
        var own = picture.Picture.Size / 100;
        var drawn = width > 0 ? width / own.X : 1;
        picture.Node.Scale = new(drawn * size);
        var middle = picture.Picture.Size / 2;
        picture.Pivot = ArtPoints.Anchor(sprite) ?? middle;
        var collider = Node.Require<BoxCollider>();
        collider.Size = own * drawn * size;
        collider.Offset = new Vector2(middle.X - picture.Pivot.Value.X, picture.Pivot.Value.Y - middle.Y) / 100 * drawn * size;
        ResetState();
    }

    /// <summary>Hides the piece, because it is used up.</summary>
    public void Fade()
    {
        scaling?.Kill();
        (CanDrag, inScale) = (false, false);
        Drag.EnableDrag(false);
        picture.Enabled = false;
    }

    /// <summary>Puts the piece back into its place, whole and ready to be taken.</summary>
    public void ResetState()
    {
        Node.KillTweens();
        (Node.Position, Node.Scale, CanDrag, picture.Enabled) = (startPosition, new(Resting), true, true);
        Drag.EnableDrag(true);
    }

    /// <summary>Lets the piece pulse, because it is to be taken next.</summary>
    public void ScaleActive()
    {
        inScale = true;
        scaling?.Kill();
        scaling = Node.ScaleTo(0.8f, 0.5f).From(Vector2.One).BackAndForth();
    }

    void Lift()
    {
        scaling?.Kill();
        picture.SortingOrder = Lifted;
        Node.ScaleTo(1, LiftSeconds);
    }

    public void MoveBack()
    {
        Node.Scale = new(Resting);
        Drag.ReturnToBackPosition();
    }

    void Settle()
    {
        picture.SortingOrder = order;
        if (inScale) ScaleActive();
    }
}
