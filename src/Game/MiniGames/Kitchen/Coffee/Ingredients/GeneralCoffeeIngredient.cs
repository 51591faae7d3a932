using Game.MiniGames.Kitchen.Coffee.Data;
using Game.MiniGames.Kitchen.Coffee.Order;

namespace Game.MiniGames.Kitchen.Coffee.Ingredients;

/// <summary>
/// An ingredient in the child's hand. It arrives as soon as it touches a cup that waits for it. Let go anywhere else, it vanishes and can
/// be pulled out of the panel again.
/// </summary>
sealed class GeneralCoffeeIngredient(GeneralIngredientType type) : Component
{
    /// <summary>The ingredient has reached the cup.</summary>
    public event Action<GeneralCoffeeIngredient>? OnCompleteDrag;

    /// <summary>The ingredient was let go where nothing takes it.</summary>
    public event Action<GeneralCoffeeIngredient>? OnMissed;

    /// <summary>The ingredient is being added to this cup.</summary>
    public event Action<CoffeeCup>? OnStartAdd;

    public GeneralIngredientType IngredientType => type;

    public DragNDrop2D DragNDrop2D => field ??= Node.Require<DragNDrop2D>();
    public DragNDrop2DByTargets Drop2DByTargets => field ??= Node.Require<DragNDrop2DByTargets>();

    protected override void OnEnable()
    {
        Drop2DByTargets.OnCompleteDragToTarget += Arrive;
        DragNDrop2D.OnEndDrag += LetGo;
    }

    protected override void OnDisable()
    {
        Drop2DByTargets.OnCompleteDragToTarget -= Arrive;
        DragNDrop2D.OnEndDrag -= LetGo;
    }

    void Arrive(DragNDrop2DTarget target)
    {
        if (!DragNDrop2D.IsDragged) return;
        DragNDrop2D.EnableDrag(false);
        DragNDrop2D.StopDrag();
        OnCompleteDrag?.Invoke(this);
    }

    /// <summary>
    /// Handles the release. A quick hand may let go before the ingredient has followed it to the cup, which still counts.
    /// </summary>
    void LetGo()
    {
        if (Drop2DByTargets.DropTarget is { } target)
        {
            DragNDrop2D.EnableDrag(false);
            OnCompleteDrag?.Invoke(this);
        }
        else
        {
            AudioController.PlaySound("vanish");
            Particles.Show(Effects.Puff, Node.WorldPosition, order: CoffeeDepth.Hand);
            Node.Active = false;
            OnMissed?.Invoke(this);
        }
    }

    /// <summary>Lets the ingredient fly to the cup by itself.</summary>
    public void FlyTo(Vector2 place) => DragNDrop2D.FlyTo(place).OnDone(() => OnCompleteDrag?.Invoke(this));

    public void AddToCup(CoffeeCup cup) => OnStartAdd?.Invoke(cup);
}
