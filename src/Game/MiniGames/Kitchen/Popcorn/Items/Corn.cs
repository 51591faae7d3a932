namespace Game.MiniGames.Kitchen.Popcorn.Items;

/// <summary>One kernel in the pot.</summary>
sealed class Corn : Component
{
    const int Kinds = 4;
    const float JumpSeconds = 0.5f;

    static readonly StageArt art = CookingPopCornScene.Art;

    Sprite picture = null!;

    public bool IsPopped { get; private set; }

    /// <summary>Called in the moment in which it bursts.</summary>
    public event Action<Corn>? OnPop;

    public static Node AddKernel(Node parent, Vector2 at)
    {
        var kernel = art.Put(parent, "kernel", at, PopcornDepth.Grains).Node;
        kernel.Rotation = Chance.Range(0f, 360);
        return kernel;
    }

    protected override void OnPlaced() => picture ??= Node.Require<Sprite>();

    /// <summary>Lets the kernel burst and jump after some seconds.</summary>
    public void Pop(float delay) => Run(async () =>
    {
        await Delay.Seconds(delay);
        if (IsPopped) return;
        FastPop();
        AudioController.PlaySound("popcorn/pop");
    });

    public void FastPop()
    {
        if (IsPopped) return;
        IsPopped = true;
        picture.Picture = Picture.Load(art[$"popped-{Chance.Range(0, Kinds)}"]);
        OnPop?.Invoke(this);
    }

    /// <summary>Lets the kernel fly up and come down at a place of its parent.</summary>
    public void JumpTo(Vector2 place)
    {
        Node.JumpTo(place, Chance.Range(0.7f, 1.5f), 1, JumpSeconds);
        Node.TurnBy(Chance.Range(-200f, 200), JumpSeconds);
        Node.ScaleTo(1, 0.2f).From(new Vector2(0.4f)).With(Ease.OutBack);
    }
}
