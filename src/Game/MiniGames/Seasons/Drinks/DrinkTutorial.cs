using Game.MiniGames.Seasons.Drinks.Tools;

namespace Game.MiniGames.Seasons.Drinks;

/// <summary>Shows a hand that brings the present tool to its place, until the child has done it.</summary>
sealed class DrinkTutorial : Component
{
    const float Seconds = 1.5f;

    FingerTutorial? finger;

    protected override void OnEnable()
    {
        Element.SetTutorialPosition += Click;
        Element.StopTutorial += Stop;
    }

    protected override void OnDisable()
    {
        Element.SetTutorialPosition -= Click;
        Element.StopTutorial -= Stop;
        Stop();
    }

    void Click(Node from, Vector2 to)
    {
        Stop();
        finger = FingerTutorial.Repeat(HandGesture.DragNDrop(Seconds, from, to));
    }

    void Stop()
    {
        finger?.Stop();
        finger = null;
    }
}
