namespace Game.MiniGames.Pool.Aerobics;

/// <summary>The contents of a bubble: a movement to join in, more time, a crab, or a surprise.</summary>
enum InteractionType { Default = 0, Timer = 1, Wrong = 2, Fun = 3 }

enum InteractionAction { Click = 0, Miss = 1 }

/// <summary>What happened to a bubble, and where it was.</summary>
readonly record struct GestureInteractInfo(InteractionType InteractionType, InteractionAction InteractionAction, Vector2 InteractPosition)
{
    public bool IsClick(InteractionType type) => InteractionAction == InteractionAction.Click && InteractionType == type;
}
