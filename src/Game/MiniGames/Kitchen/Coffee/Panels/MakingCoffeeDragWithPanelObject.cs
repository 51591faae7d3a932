/*
 * Turns the drag of a cup into a choice. Make builds the node and adds this component last,
 * because OnCreate requires the drag components beside it. Touching the target or letting go over
 * it leads to Select; letting go elsewhere only hides the cup.
 */
using Game.MiniGames.Kitchen.Coffee.Data;

namespace Game.MiniGames.Kitchen.Coffee.Panels;

/// <summary>A cup in the child's hand. It is chosen as soon as it touches the counter's place for cups.</summary>
sealed class MakingCoffeeDragWithPanelObject(CoffeeCupData data) : Component
{
    const float Size = 2.2f;

    DragNDrop2D dragNDrop2D = null!;
    DragNDrop2DByTargets drop2DByTargets = null!;

    public event Action<CoffeeCupData>? OnSelected;

    public static MakingCoffeeDragWithPanelObject Make(CoffeeCupData data, DragNDrop2DTarget target)
    {
        var picture = Picture.Load(MakingCoffeeScene.Art["button-" + data.Picture]);
        // Gives all cups the same width: a picture 440 wide is scaled by 0.5.
        var node = new Node("Dragged " + data.Picture) { Scale = new(100 * Size / picture.Size.X) };
        node.Add(new Sprite(picture, CoffeeDepth.Hand));
        node.Add(new BoxCollider());
        node.Add<DragNDrop2D>();
        node.Add(new DragNDrop2DByTargets { IsClearTargetsInDisable = false }).SetTarget(target);
        return node.Add(new MakingCoffeeDragWithPanelObject(data));
    }

    protected override void OnCreate()
    {
        (dragNDrop2D, drop2DByTargets) = (Node.Require<DragNDrop2D>(), Node.Require<DragNDrop2DByTargets>());
        drop2DByTargets.OnCompleteDragToTarget += _ => Select();
        dragNDrop2D.OnEndDrag += LetGo;
    }

    void LetGo()
    {
        if (drop2DByTargets.DropTarget != null) Select();
        else Node.Active = false;
    }

    void Select()
    {
        // Touching the target and letting go can both lead here; the hidden node makes the second
        // call harmless.
        if (!Node.Active) return;
        Node.Active = false;
        OnSelected?.Invoke(data);
    }
}
