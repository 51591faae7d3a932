using Game.Kit.Cameras;
using Game.Kit.Dragging;
using Game.Kit.Locks;
using Game.Kit.Panels;
using Game.Kit.Values;
using static Game.MiniGames.Garden.RockGarden.RockGardenScene;

namespace Game.MiniGames.Garden.RockGarden.Decor;

/// <summary>Decorations of one kind. A tap puts one on all its spots; pulled out of the panel, it goes only where it is dropped.</summary>
sealed class SelectGardenObjectPanel
{
    const int Variants = 4;

    public static readonly Vector2 CarpetPlace = new(0.2f, -1.5f);

    static readonly Dictionary<GardenDecorType, (Vector2[] Spots, ActionCameraPreset View)> places = new()
    {
        [GardenDecorType.Rock] = ([new(-4.5f, 0.8f), new(1.3f, 1.15f), new(5.9f, -3.5f)], BesidePanel),
        [GardenDecorType.Plant] = ([new(-1.7f, 1.2f), new(4.5f, 0.9f), new(-6, -3.2f)], BesidePanel),
        [GardenDecorType.Decor] = ([new(-4.2f, -1.9f), new(4.5f, -1.9f)], BesidePanel),
        [GardenDecorType.Trail] = ([new(-0.4f, -3.65f)], ActionCameraPreset.Around(new(1.4f, -1.2f), new(11, 8.8f))),
        [GardenDecorType.Carpet] = ([CarpetPlace], ActionCameraPreset.Around(new(1.8f, -1), new(9.6f, 8))),
    };

    public required SelectableItemsPanel Panel { get; init; }
    public required IReadOnlyList<GardenObjectTarget> Targets { get; init; }
    public required ActionCameraPreset View { get; init; }

    public static SelectGardenObjectPanel AddTo(Node canvas, GardenDecorType type, Node root, ApplyButton apply)
    {
        var (spots, view) = places[type];
        var name = type.ToString().ToLowerInvariant();
        ChoiceItem[] items = [.. Enumerable.Range(0, Variants).Select(i => new ChoiceItem(i, Art[type == GardenDecorType.Trail ? $"button-trail-{i}" : $"{name}-{i}"]))];
        GardenObjectTarget[] targets = [.. spots.Select(spot => GardenObjectTarget.AddTo(root, type, spot, Variants))];
        var panel = SelectableItemsPanel.AddTo(canvas, items, type.ToString(), apply);
        LetPullOut(panel, items, targets, root);
        return new() { Panel = panel, Targets = targets, View = view };
    }

    static void LetPullOut(SelectableItemsPanel panel, ChoiceItem[] items, GardenObjectTarget[] targets, Node root)
    {
        foreach (var button in panel.SelectButtons)
            button.Node.Add(new DragNDropButton { ObjectPrefab = () => Make(items[button.Id]), Icon = button.Node.GetBelow<LockView>()!.Icon });
        var handler = panel.Node.Add(new DragNDropPanelHandler(root.GetBelow<DragNDrop2DInputSystem>()!, root));
        handler.OnDraggedStarted += thing =>
        {
            AudioLauncher.PlaySound(Floor4SoundData.Sounds.RockTakeSound);
            thing.Node.Require<DragNDrop2DByTargets>().SetTargets(targets.Select(target => target.Drop2DTarget));
        };
        handler.OnDraggedDropped += thing =>
        {
            var reached = thing.Node.Require<DragNDrop2DByTargets>().ReachedTarget;
            thing.EnableDrag(false);
            if (reached == null || !panel.Mover.IsShown)
            {
                GoBack(thing.Node, handler.LastButton!.Node);
                return;
            }
            thing.Node.Active = false;
            targets.First(target => target.Drop2DTarget == reached).ChangeObject(handler.LastButton!.Node.Require<SelectableIdButton>().Id);
        };
    }

    static void GoBack(Node thing, Node button)
    {
        const float seconds = 0.35f;
        thing.MoveTo(Interface.PlaceFor(thing, Interface.PlaceOnScreen(button)), seconds).With(Ease.InSine).OnDone(() => thing.Active = false);
    }

    static Node Make(ChoiceItem item)
    {
        var thing = new Node("Pulled") { Scale = new(0.8f) };
        thing.Add(new Sprite(item.Picture, 260));
        thing.Add(new BoxCollider(1, 1));
        thing.Add(new DragNDrop2D { PickUpSound = "" });
        thing.Add<DragNDrop2DByTargets>();
        thing.Add<DraggableSortingGroup>();
        return thing;
    }

    public void Select(int id)
    {
        foreach (var target in Targets) target.ChangeObject(id);
    }
}
