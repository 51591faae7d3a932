/*
 * Brings both ways of choosing a cup, a tap on its button and a drag to the counter, together in
 * Select, which marks the cup and passes it on through OnSelected. AddTo builds the buttons and
 * gives each a function that makes its dragged cup. The panel doesn't judge the choice; it stays
 * open until its user calls Hide.
 */
using Game.MiniGames.Kitchen.Coffee.Data;

namespace Game.MiniGames.Kitchen.Coffee.Panels;

/// <summary>The panel of cups. A tap puts one on the counter; it can also be pulled there.</summary>
sealed class SelectCoffeeCupPanel : Component
{
    DragZoneObject place = null!;

    /// <summary>A cup was tapped or brought, perhaps the same one again.</summary>
    public event Action<CoffeeCupData>? OnSelected;

    public required PanelMover PanelMover { get; init; }
    public IReadOnlyList<CoffeeCupPanelButton> Buttons { get; private set; } = [];

    /// <param name="drop2DTargetCup">The counter's place for cups.</param>
    public static SelectCoffeeCupPanel AddTo(Node canvas, DragNDrop2DInputSystem input, DragZoneObject drop2DTargetCup)
    {
        var view = new SidePanel(canvas, CoffeeCupData.All.Count, "cup");
        var panel = view.Panel.Add(new SelectCoffeeCupPanel { PanelMover = view.Mover, place = drop2DTargetCup });
        panel.Buttons = [.. CoffeeCupData.All.Select((cup, number) => new CoffeeCupPanelButton(cup,
            view.AddDragButton(new(number, MakingCoffeeScene.Art["button-" + cup.Picture]), number, CoffeeCupData.All.Count,
                () => panel.MakeDragCup(cup))))];
        foreach (var button in panel.Buttons) button.DragNDropButton.OnTapped += _ => panel.Select(button.Data);
        view.Panel.Add(new DragNDropPanelHandler(input, canvas.Scene!.Root));
        return panel;
    }

    Node MakeDragCup(CoffeeCupData cup)
    {
        var dragged = MakingCoffeeDragWithPanelObject.Make(cup, place.DragZone);
        dragged.OnSelected += Select;
        return dragged.Node;
    }

    public void Show()
    {
        Mark(null);
        place.Show();
        PanelMover.ShowPanel();
        AudioController.PlaySound("sfx_side_panel_appearance");
    }

    public void Hide()
    {
        place.Hide();
        foreach (var button in Buttons) button.DragNDropButton.IsActive = false;
        PanelMover.HidePanel();
    }

    void Select(CoffeeCupData cup)
    {
        // A cup that is still in the hand can reach the counter after the panel was hidden; it no
        // longer counts.
        if (!PanelMover.IsShown) return;
        // Marking comes before the event, because it unlocks the other buttons and would undo the
        // lock if a listener called Hide.
        Mark(cup);
        OnSelected?.Invoke(cup);
    }

    void Mark(CoffeeCupData? chosen)
    {
        foreach (var button in Buttons)
        {
            // Null matches no cup, so Show begins with all buttons unmarked and free.
            var isChosen = button.Data.ID == chosen?.ID;
            button.SetSelected(isChosen);
            button.DragNDropButton.IsActive = !isChosen;
        }
    }
}
