/*
 * Builds two halves, each with a backdrop and a container for a doll, and a sign between them.
 * Whatever is put into a container travels with its half when PlayVSAnimation moves the halves in.
 * The containers are null until OnPlaced has run, and its guard keeps them the same if it runs
 * again.
 */
namespace Game.MiniGames.Fashion.Show.States;

/// <summary>Shows both dolls as the two halves of a picture.</summary>
sealed class VSScreenState() : FashionShowState(FashionState.VSScreen, WholeStage)
{
    /// <summary>
    /// The whole stage is 15.8 wide, so a half no wider than that starts fully out of sight when it
    /// is moved by 16.
    /// </summary>
    const float DollSize = 0.98f, Outside = 16;

    Node leftHalf = null!, rightHalf = null!, versus = null!;

    public Node playerPosContainer { get; private set; } = null!;
    public Node enemyPosContainer { get; private set; } = null!;

    protected override void OnPlaced()
    {
        if (versus != null) return;
        var art = FashionShowScene.Art;
        (leftHalf, rightHalf) = (Node.Add("Left"), Node.Add("Right"));
        (playerPosContainer, enemyPosContainer) = (AddPlace(leftHalf, "duel-left"), AddPlace(rightHalf, "duel-right"));
        versus = art.Put(Node, "versus", order: ShowDepth.Sign).Node;
    }

    static Node AddPlace(Node half, string picture)
    {
        var art = FashionShowScene.Art;
        art.Put(half, picture, order: ShowDepth.Sky);
        // The art says where the doll stands, so a new backdrop needs a point named stand.
        var place = half.Add("Place", art.Point(picture, "stand"));
        place.Scale = new(DollSize);
        return place;
    }

    /// <summary>Lets the halves come from both sides and meet with a bang.</summary>
    public void PlayVSAnimation()
    {
        (leftHalf.X, rightHalf.X, versus.Scale) = (-Outside, Outside, Vector2.Zero);
        AudioController.PlaySound("whoosh");
        // Both halves move at the same time, so Clash comes after 0.45 seconds, and then the sign
        // grows from nothing for another 0.5.
        new Sequence()
            .Append(leftHalf.MoveLocalTo(default, 0.45f).With(Ease.OutBack))
            .Join(rightHalf.MoveLocalTo(default, 0.45f).With(Ease.OutBack))
            .Call(Clash)
            .Append(versus.ScaleTo(1, 0.5f).With(Ease.OutBack));
    }

    void Clash()
    {
        AudioController.PlaySound("show-versus");
        Particles.Show(Effects.Stars, Node.WorldPosition, order: ShowDepth.Sign + 1);
    }
}
