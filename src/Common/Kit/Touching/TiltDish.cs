namespace Common.Kit.Touching;

/// <summary>
/// Replaces the tilt of a phone: the child pulls the ball in the dish aside, and it rolls back when it is let go. The arrow keys do the
/// same.
/// </summary>
public sealed class TiltDish : Component, IPointerDown, IPointerUp
{
    /// <summary>The greatest way of the ball, in pixels of the layout, and how quickly it follows.</summary>
    const float Reach = 74, Haste = 16;

    Node ball = null!;

    /// <summary>The tilt to the right and upwards, in units of the earth's gravity. Its length is 1 at most.</summary>
    public Vector2 Tilt { get; private set; }

    /// <summary>The tilt while nobody touches the dish: none for a phone that lies flat, downwards for one that is held.</summary>
    public Vector2 Rest { get; init; }

    public bool IsHeld { get; private set; }

    /// <param name="at">The point of the canvas from which the position of its middle counts.</param>
    public static TiltDish AddTo(Node canvas, Vector2 position, TiltDish dish, Vector2? at = null)
    {
        var image = canvas.AddImage("ui/tilt/dish", position, at: at, name: "Tilt");
        dish.ball = image.Node.AddImage("ui/tilt/ball", name: "Ball").Node;
        dish.ball.Require<Image>().TakesTouches = false;
        dish.Tilt = dish.Rest;
        return image.Node.Add(dish);
    }

    void IPointerDown.OnPointerDown(PointerEvent e) => IsHeld = true;

    void IPointerUp.OnPointerUp(PointerEvent e) => IsHeld = false;

    protected override void OnDisable() => (IsHeld, Tilt) = (false, Rest);

    protected override void OnUpdate()
    {
        var wanted = IsHeld ? Node.FromWorld(Interface.PlaceFor(Node, Pointer.Position)) / Reach : Keys.Tilt;
        var isTilted = IsHeld || wanted != default;
        if (wanted.LengthSquared() > 1) wanted = Vector2.Normalize(wanted);
        Tilt += ((isTilted ? wanted : Rest) - Tilt) * (1 - MathF.Exp(-Haste * Time.Delta));
        ball.Require<Frame>().Position = (Tilt - (isTilted ? default : Rest)) * Reach;
    }
}
