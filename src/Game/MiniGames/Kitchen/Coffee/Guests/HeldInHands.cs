namespace Game.MiniGames.Kitchen.Coffee.Guests;

/// <summary>Keeps its node half way between a doll's hands, and shows the hands once more in front of what they hold.</summary>
sealed class HeldInHands(Skeleton doll) : Component
{
    Sprite near = null!, far = null!;

    /// <summary>Whether the hands hold the node's things. Only then are they drawn in front.</summary>
    public bool HoldsIt { get; set; }

    protected override void OnCreate()
    {
        near = Node.Add("Near hand").Add(new Sprite { SortingOrder = CoffeeDepth.Hand, Enabled = false });
        far = Node.Add("Far hand").Add(new Sprite { SortingOrder = CoffeeDepth.Hand, Enabled = false });
    }

    protected override void OnLateUpdate() => Follow();

    public void Follow()
    {
        if (doll.Shown("hand_near") is not var (nearPicture, nearPlace) || doll.Shown("hand_far") is not var (farPicture, farPlace)) return;
        Node.WorldPosition = (nearPlace.Translation + farPlace.Translation) / 2;
        Show(near, nearPicture, nearPlace);
        Show(far, farPicture, farPlace);
    }

    void Show(Sprite hand, Picture picture, in Matrix3x2 place)
    {
        hand.Enabled = HoldsIt;
        hand.Picture = picture;
        var (x, y) = (new Vector2(place.M11, place.M12), new Vector2(place.M21, place.M22));
        var isMirrored = place.GetDeterminant() < 0;
        hand.Node.WorldPosition = place.Translation;
        hand.Node.Rotation = MathF.Atan2(x.Y, x.X) * 180 / MathF.PI;
        hand.Node.Scale = new(x.Length(), isMirrored ? -y.Length() : y.Length());
    }
}
