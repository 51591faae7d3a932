namespace Game.MiniGames.Fashion.Clothes;

/// <summary>
/// The tool that brings out the print around the finger, while the child holds the spray. If the child touches the part itself, the spray
/// comes.
/// </summary>
sealed class Dress(SprayController spray, DressPartController part) : APaintProcess(PaintingState.DRESS)
{
    protected override void Begin(Vector2 tip)
    {
        if (part.Node.Require<Collider>().Contains(tip)) spray.ComeToFinger();
    }

    protected override bool Paint(Vector2 tip)
    {
        if (!spray.IsHeld || Texture.IsFinished) return false;
        Texture.ChangeTextureForPainting(tip);
        return true;
    }
}
