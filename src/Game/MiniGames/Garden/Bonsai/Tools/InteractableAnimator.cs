namespace Game.MiniGames.Garden.Bonsai.Tools;

/// <summary>A tool that works for as long as the child holds it at its place.</summary>
abstract class InteractableAnimator : Component
{
    protected Node Graphics => field ??= Node.Require<BonsaiInstrument>().Graphics;

    public bool IsWorking { get; private set; }

    public void EnableAnimation(bool enable)
    {
        if (enable == IsWorking) return;
        IsWorking = enable;
        Work(enable);
    }

    protected abstract void Work(bool enable);

    protected override void OnDisable() => EnableAnimation(false);
}
