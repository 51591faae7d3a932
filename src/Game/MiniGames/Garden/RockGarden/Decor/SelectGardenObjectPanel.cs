/*
 * Joins a panel of choices to the garden spots of one decoration type. AddTo creates the buttons
 * and the spots with the same variant numbers, then LetPullOut wires up the dragging. A choice
 * goes through Put, which sets all spots at once, while a dragged object is dropped on its own.
 * The selectors in the spots hold what is really shown, and the marks on the buttons are compared
 * with them after a drop.
 */
using static Game.MiniGames.Garden.RockGarden.RockGardenScene;

namespace Game.MiniGames.Garden.RockGarden.Decor;

/// <summary>
/// A panel with decorations of one kind. A tapped one is put on all its spots; one that is pulled out goes only where it is dropped.
/// </summary>
sealed class SelectGardenObjectPanel
{
    /// <summary>
    /// Counts both the buttons and the sprites per spot, so each type needs pictures 0 to 3.
    /// </summary>
    const int Variants = 4;

    /// <summary>
    /// Must stay above the table of spots: static fields are set in textual order, and the table
    /// copies this value.
    /// </summary>
    public static readonly Vector2 CarpetPlace = new(0.2f, -1.5f);

    /// <summary>
    /// A type needs an entry with at least one place, because AddTo looks it up and Put reads the
    /// first target.
    /// </summary>
    static readonly Dictionary<GardenDecorType, Vector2[]> spots = new()
    {
        [GardenDecorType.Rock] = [new(-4.5f, 0.8f), new(1.3f, 1.15f), new(5.45f, -3.45f)],
        [GardenDecorType.Plant] = [new(-1.7f, 1.2f), new(4.5f, 0.9f), new(-5.4f, -3.4f)],
        [GardenDecorType.Decor] = [new(-3.9f, -1.8f), new(4.2f, -1.8f)],
        [GardenDecorType.Trail] = [new(-0.4f, -3.65f)],
        [GardenDecorType.Carpet] = [CarpetPlace],
    };

    public required SelectableItemsPanel Panel { get; init; }
    public required IReadOnlyList<GardenObjectTarget> Targets { get; init; }

    public static SelectGardenObjectPanel AddTo(Node canvas, GardenDecorType type, Node root, ApplyButton apply)
    {
        // Trails have button pictures of their own; the other types show the decoration itself.
        ChoiceItem[] items = [.. Enumerable.Range(0, Variants)
            .Select(i => new ChoiceItem(i, type == GardenDecorType.Trail ? Art[$"button-trail-{i}"] : PictureOf(type, i)))];
        GardenObjectTarget[] targets = [.. spots[type].Select(spot => GardenObjectTarget.AddTo(root, type, spot, Variants))];
        var panel = SelectableItemsPanel.AddTo(canvas, items, type.ToString(), apply);
        LetPullOut(panel, type, targets, root);
        return new() { Panel = panel, Targets = targets };
    }

    static string PictureOf(GardenDecorType type, int number) => Art[$"{type.ToString().ToLowerInvariant()}-{number}"];

    static void LetPullOut(SelectableItemsPanel panel, GardenDecorType type, GardenObjectTarget[] targets, Node root)
    {
        foreach (var button in panel.SelectButtons)
            button.Node.Add(new DragNDropButton
            {
                ObjectPrefab = () => GardenObject.Make(PictureOf(type, button.Id), targets),
                Icon = button.Node.GetBelow<LockView>()!.Icon
            }).OnTapped += _ =>
            {
                if (button.IsSelected) Put(button.Id, targets); // others may have been pulled onto some spots since it was chosen
            };
        var handler = panel.Node.Add(new DragNDropPanelHandler(DragNDrop2DInputSystem.Of(root), root));
        handler.OnDraggedStarted += thing =>
        {
            AudioLauncher.PlaySound(Floor4SoundData.Sounds.RockTakeSound);
            thing.Node.Require<GardenObject>().Begin();
        };
        handler.OnDraggedDropped += thing =>
        {
            thing.Node.Require<GardenObject>().Drop(handler.LastButton!.Node);
            var shown = targets[0].ObjectBySpriteSelector.Selected;
            // While the spots differ, the marks stay as they are. Rocks showing 2, 2, 1 change
            // nothing; once they show 2, 2, 2, button 2 alone is marked.
            if (targets.Any(target => target.ObjectBySpriteSelector.Selected != shown)) return;
            foreach (var button in panel.SelectButtons) button.SetSelected(button.Id == shown);
        };
    }

    /// <summary>Puts a decoration on all its spots.</summary>
    public void Select(int id) => Put(id, Targets);

    static void Put(int id, IReadOnlyList<GardenObjectTarget> targets)
    {
        // The targets of a panel share one type, so the first can name the picture for all.
        var picture = Picture.Load(PictureOf(targets[0].GardenDecorType, id));
        foreach (var target in targets) target.ChangeObjectSprite(picture);
    }
}
