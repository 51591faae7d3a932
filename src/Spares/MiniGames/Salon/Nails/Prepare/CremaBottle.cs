using Game.MiniGames.Salon.Nails.Prepare;

namespace Spares.MiniGames.Salon.Nails.Prepare;

/// <summary>
/// A bottle that can be taken until its stage is over. The game itself uses a tube for the cream: <see cref="LayCream"/>.
/// </summary>
sealed class CremaBottle : Component
{
    const float ReturnSeconds = 0.2f;

    DragNDrop2D item = null!;
    Vector2 startPosition;
    Tween? movement;

    /// <summary>Raised with the bottle's node when the stage is over.</summary>
    public event Action<Node>? actionFinish;

    public static CremaBottle AddTo(Node bottle)
    {
        if (bottle.Get<Collider>() == null) bottle.Add<BoxCollider>();
        bottle.Add<DragNDrop2D>();
        bottle.Add<IdleSwing>();
        return bottle.Add<CremaBottle>();
    }

    protected override void OnCreate()
    {
        startPosition = Node.Position;
        item = Node.Require<DragNDrop2D>();
        item.OnStartDrag += () => movement?.Kill();
        item.OnEndDrag += () => movement = Node.MoveLocalTo(startPosition, ReturnSeconds);
    }

    public void IndicatorFinished(PrepareProcess process)
    {
        if (process != PrepareProcess.CREMA_BOTTLE) return;
        actionFinish?.Invoke(Node);
        item.DisableDragAndInteractable();
        Node.Require<Sprite>().Enabled = false;
    }
}
