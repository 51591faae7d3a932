using Game.MiniGames.Seasons.Drinks.Tools;

namespace Game.MiniGames.Seasons.Drinks;

/// <summary>The helping hand shows where the tool that has just come is to be brought, until it is there.</summary>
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
