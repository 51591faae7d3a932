namespace Game.MiniGames.Fashion.Fitting;

/// <summary>Moves clouds of glitter to a place.</summary>
sealed class ParticleController(params IReadOnlyList<Particles> fireFlys) : Component
{
    public void Show(int index) => fireFlys[index].Play();

    public void Hide(int index) => fireFlys[index].Stop();

    /// <param name="needHide">Whether the glitter ends there; otherwise it begins anew.</param>
    public Tween MoveToByTime(int index, Vector2 target, float time, bool needHide) =>
        fireFlys[index].Node.MoveTo(target, time).With(Ease.InOutSine).OnDone(() =>
        {
            if (needHide) Hide(index);
            else Show(index);
        });
}
