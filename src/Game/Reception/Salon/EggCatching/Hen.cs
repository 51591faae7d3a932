/*
 * Swaps a hen's picture for a cackling one and lets OnUpdate count down to the calm one; calling
 * Cackle again restarts the full time.
 */
namespace Game.Reception.Salon.EggCatching;

/// <summary>A hen that sits on the arch and is bored, until it lays an egg.</summary>
sealed class Hen : Component
{
    const float Cackling = 0.75f;

    Sprite look = null!;
    Picture calm = null!, cackles = null!;
    float rest;

    public static Hen AddTo(Node arch, StageArt art, int kind, Vector2 place, int order)
    {
        var look = art.Put(arch, $"hen-{kind}", place, order);
        return look.Node.Add(new Hen { look = look, calm = look.Picture!, cackles = Picture.Load(art[$"hen-{kind}-cackles"]) });
    }

    public void Cackle()
    {
        rest = Cackling;
        look.Picture = cackles;
        Node.PunchScale(new Vector2(0.14f, -0.2f), 0.6f, 3);
    }

    protected override void OnUpdate()
    {
        // Zero or less means calm, so the calm picture is put back once, in the frame that crosses
        // zero.
        if (rest <= 0) return;
        rest -= Time.Delta;
        if (rest <= 0) look.Picture = calm;
    }
}
