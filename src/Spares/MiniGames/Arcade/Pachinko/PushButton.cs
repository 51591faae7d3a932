using Game.MiniGames.Arcade.Pachinko;

namespace Spares.MiniGames.Arcade.Pachinko;

/// <summary>A launcher that is tapped instead of pulled, for boards that roll their balls.</summary>
sealed class PushButton(IReadOnlyList<Ball> ballsList, Vector2 pushBallPosition) : Component, IPointerDown
{
    const float Force = 20;

    int curentBallIndex;

    /// <summary>The ball that is launched next.</summary>
    public Ball? CurentBall { get; private set; }

    protected override void OnCreate() => SetBall();

    void IPointerDown.OnPointerDown(PointerEvent e) => Push();

    void Push()
    {
        if (curentBallIndex >= ballsList.Count) return;
        ballsList[curentBallIndex++].Push(Force);
        SetBall();
    }

    void SetBall()
    {
        CurentBall = curentBallIndex < ballsList.Count ? ballsList[curentBallIndex] : null;
        CurentBall?.Appear(pushBallPosition);
    }
}
