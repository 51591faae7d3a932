using static Game.MiniGames.Salon.Nails.Hand.HandAndNailController;

namespace Game.MiniGames.Salon.Nails.Hand;

/// <summary>One nail of the hand: first long and jagged, then neat, shining, and at last painted.</summary>
sealed class Nail : Component, IPointerDown
{
    /// <summary>The radius within which a touch counts, larger than the nail for small fingers.</summary>
    const float Reach = 4.2f;

    Sprite mainNail = null!, colorSprite = null!, border = null!, glare = null!;

    public int ID { get; private init; }

    /// <summary>The child has touched the nail.</summary>
    public event Action<Nail>? tapOn;

    public bool CuttingFinished { get; private set; }
    public bool PolishFinished { get; private set; }

    /// <summary>The picture that was painted on the nail; null for a bare one.</summary>
    public Picture? Painted
    {
        get => colorSprite.Picture;
        set => (colorSprite.Picture, border.Enabled) = (value, value != null);
    }

    /// <param name="turn">The nail's angle in degrees, counter-clockwise.</param>
    public static Nail AddTo(Node nails, int id, Vector2 place, float turn, float size)
    {
        var node = nails.Add($"Nail_{id + 1}", place);
        (node.Rotation, node.Scale) = (turn, new(size));
        node.Add(new CircleCollider(Reach));
        var nail = new Nail
        {
            ID = id, mainNail = Art.Put(node, "nail-rough", order: 1), colorSprite = node.Add("Color").Add(new Sprite { SortingOrder = 2 }),
            border = Art.Put(node, "nail-border", order: 3), glare = Art.Put(node, "nail-gloss", order: 4),
        };
        nail.border.Enabled = false;
        nail.Shine(0);
        return node.Add(nail);
    }

    public void OnPointerDown(PointerEvent e) => tapOn?.Invoke(this);

    public void SetGoodNail()
    {
        CuttingFinished = true;
        mainNail.Picture = Picture.Load(Art["nail"]);
        mainNail.Node.PunchScale(0.12f, 0.4f, 4);
    }

    /// <param name="share">How bright the nail is: 0 is dull, 1 shines like glass.</param>
    public void Shine(float share)
    {
        glare.Tint = Color.White.WithAlpha(share);
        PolishFinished = share >= 1;
    }
}
