namespace Bench;

/// <summary>Three hundred pictures of 128 pixels on a screen of 1280 x 720, all turning.</summary>
sealed class SpritesScene : Scene
{
    const int Count = 300;
    const float Pixels = 128;

    static readonly string[] pictures = ["strawberry", "lemon", "cookie", "cupcake", "crown", "teapot", "balloon", "bear",
        "pineapple", "octopus"];

    protected override void Build()
    {
        var camera = Root.Add("Camera").Add(new Camera());
        var pixelsPerUnit = 720 / (2 * camera.Size);
        for (var i = 0; i < Count; i++)
        {
            var sprite = new Sprite("icons/" + pictures[i % pictures.Length]);
            var node = Root.Add("Sprite", new(Chance.Range(-8.5f, 8.5f), Chance.Range(-4.5f, 4.5f)));
            node.Scale = new(Pixels / pixelsPerUnit / (sprite.Picture!.Size.X / 100));
            node.Add(sprite);
            node.Add(new Turn { Speed = Chance.Range(-90f, 90f) });
        }
    }

    sealed class Turn : Component
    {
        public float Speed { get; init; }

        protected internal override void OnUpdate() => Node.Rotation += Speed * Time.Delta;
    }
}
