namespace Common.Kit.Characters;

/// <summary>
/// A doll who watches a game, and shows in movement and voice how she feels about it. With a collider, she is also pleased when she is
/// touched.
/// </summary>
public sealed class Onlooker : Component, IPointerDown, IToy
{
    const int BehindMachines = -10;

    static readonly string[] joy = ["cheer", "laugh", "jump"], sorrow = ["sad", "surprise"];

    Skeleton doll = null!;

    /// <summary>Adds the doll that the child has brought, unless another look is given.</summary>
    /// <param name="feet">The place of the doll's feet.</param>
    /// <param name="looksLeft">Whether the doll looks to the left; otherwise she looks to the right.</param>
    public static Onlooker AddTo(Node parent, Vector2 feet, float size, SkinVariant? look = null, bool looksLeft = false)
    {
        var id = MainGameController.Instance?.currentDollSkin ?? 0;
        var skin = look == null ? parent.AddDoll(id, feet, size: size) : parent.AddDoll(look, feet, size: size);
        if (looksLeft) skin.Node.Scale = new(-size, size);
        skin.Doll.SortingOrder = BehindMachines;
        return skin.Node.Add(new Onlooker { doll = skin.Doll });
    }

    protected override void OnCreate() => doll.Ended += _ => doll.Play("idle_0", loop: true);

    public void Rejoice() => Show(joy, ExclamationType.DELIGHT);

    public void Regret() => Show(sorrow, ExclamationType.SLIGHT_FRIGHT);

    void IPointerDown.OnPointerDown(PointerEvent e) => Rejoice();

    void Show(string[] movements, ExclamationType word)
    {
        doll.Play(Chance.Pick(movements), loop: false);
        ExclamationPlayer.Play(word);
    }
}
