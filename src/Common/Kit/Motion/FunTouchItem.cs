namespace Common.Kit.Motion;

/// <summary>The node is squashed and stretched as if it were of rubber, on the spot or in a little jump.</summary>
public sealed record FunTouchItem : TweenEffect
{
    const float Step = 0.1f;

    /// <summary>The width and height after each step, as shares of the node's own.</summary>
    static readonly Vector2[] onTheSpot = [new(1.05f, 0.95f), new(0.88f, 1.12f), new(1.07f, 0.92f), new(0.94f, 1.05f), Vector2.One],
        inJump = [new(1.05f, 0.95f), new(0.9f, 1.1f), Vector2.One, new(0.93f, 1.06f), new(1.04f, 0.95f), Vector2.One];

    /// <summary>The height of the jump in units; 0 keeps the node on the spot.</summary>
    public float JumpHeight { get; init; }

    public override float Duration => Step * Shapes.Length;

    Vector2[] Shapes => JumpHeight > 0 ? inJump : onTheSpot;

    /// <summary>Lets a node react to touches with this effect and its sound.</summary>
    public static TweenEffectObject AddTo(Node node, float jumpHeight = 0) =>
        node.Add(new TweenEffectObject(new FunTouchItem { JumpHeight = jumpHeight })
        {
            PlayOnClick = true,
            Sound = CommonIndents.FunTouchSound
        });

    protected override Func<float, Sway> Pose(Node node) => Through(Step, Ease.OutQuad,
        [.. Shapes.Select((shape, i) => new Sway(new(0, i == 2 ? JumpHeight : 0), 0, (shape - Vector2.One) * node.Scale))]);
}
