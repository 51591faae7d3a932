namespace Common.Characters.Emoji;

/// <summary>
/// The cloud over somebody's head, in which pictures say what it thinks or wants. It pops up with them and goes with them.
/// </summary>
public sealed class EmojiCloud : Component
{
    const float Width = 2.2f, Height = 1.75f, Low = 0.4f, Inside = 1.35f, OnePicture = 3.3f;

    static readonly Vector2 paperPlace = new(0, Low + Height / 2), emojiPlace = new(0, 0.44f + Height / 2);

    Node body = null!;
    Sprite? tail;
    Node paper = null!;
    Collider? shape;
    Tween? motion;

    /// <summary>Whether the cloud is a speech bubble; otherwise it is a thought cloud.</summary>
    public bool IsSpeech
    {
        get;
        set
        {
            field = value;
            if (tail != null) tail.Picture = TailPicture;
        }
    }

    Picture TailPicture => Picture.Load(IsSpeech ? "ui/panels/cloud-tail-speech" : "ui/panels/cloud-tail-thought");

    public int SortingOrder { get; init; } = 100;

    public EmojiReaction Emoji { get; private set; } = null!;

    /// <summary>The way of the cloud from its usual place right over the tail, which stays behind.</summary>
    public Vector2 Aside
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            (paper.Position, Emoji.Node.Position) = (paperPlace + value, emojiPlace + value);
        }
    }

    /// <summary>The area that the open cloud covers in the world, without its tail.</summary>
    public Box Area => Box.Around(paperPlace + Aside, new(Width, Height)).Transform(Node.ToWorld);

    public bool IsShown { get; private set; }

    /// <summary>Whether the cloud is seen at a place in the world. Its tail and the corners around it do not count.</summary>
    public bool Covers(Vector2 place) => (shape ??= paper.Add(new PolygonCollider { Enabled = false })).Contains(place);

    /// <summary>Builds the cloud so that its node is the tip of the tail.</summary>
    protected override void OnPlaced()
    {
        if (body != null) return;
        body = Node.Add("Cloud");
        tail = body.Add("Tail", new(0, 0.28f)).Add(new Sprite(TailPicture, SortingOrder));
        tail.Node.Scale = new(0.6f);
        var cloud = body.Add("Paper", paperPlace)
            .Add(new Sprite("ui/panels/cloud", SortingOrder) { Mode = SpriteMode.Simple });
        paper = cloud.Node;
        paper.Scale = new Vector2(Width, Height) * 100 / cloud.Picture!.Size;
        Emoji = body.Add("Emoji", emojiPlace)
            .Add(new EmojiReaction { MaxBoundsSize = new(Inside, 1.28f), OnePictureScale = OnePicture, SortingOrder = SortingOrder });
        body.Active = false;
    }

    public void Show(params Reaction[] reactions) => Show([.. EmojiLoader.GetEmojiReactions(reactions)]);

    /// <summary>Shows any picture, such as what a guest orders.</summary>
    public void Show(Picture wish) => Show([new EmojiReactionData(Reaction.None, wish)]);

    public void Show(EmojiReactionData[] reactions)
    {
        Emoji.Show(reactions);
        motion?.Kill();
        (IsShown, body.Active) = (true, true);
        body.Scale = new(0.4f);
        motion = body.ScaleTo(1, 0.35f).With(Ease.OutBack);
    }

    public void Hide()
    {
        if (!IsShown) return;
        IsShown = false;
        motion?.Kill();
        motion = body.ScaleTo(0.01f, 0.15f).OnDone(() => body.Active = false);
    }
}
