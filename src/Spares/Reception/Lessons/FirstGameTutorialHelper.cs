namespace Spares.Reception.Lessons;

/// <summary>Remembers that the first game is over. Connect it to every way in which a game can end in its scene.</summary>
public sealed class FirstGameTutorialHelper : Component
{
    public bool _hasNotified { get; private set; }

    public void OnFirstGameCompleted() => _hasNotified = true;

    public void OnGameWin() => OnFirstGameCompleted();

    public void OnGameComplete() => OnFirstGameCompleted();

    public void DebugCompleteGame() => OnFirstGameCompleted();

    public void DebugForceCompleteGame() => OnFirstGameCompleted();
}
