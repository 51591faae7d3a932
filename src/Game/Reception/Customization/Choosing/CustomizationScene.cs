using Game.Reception.Halls;
using Game.Reception.Hub;
using Game.Reception.Hub.Music;
using Game.Reception.Lessons;
using Game.Reception.Seasons;

namespace Game.Reception.Customization.Choosing;

/// <summary>A floor's hall without its dolls, in which the player chooses how everything looks.</summary>
/// <param name="furnish">Builds the hall, in several frames.</param>
public abstract class CustomizationScene(FloorPlan plan, Func<Node, IEnumerable> furnish) : Scene
{
    const float BrushRim = 0.6f, BrushStep = 0.95f, HomeButtonWidth = 1.2f, FollowSpeed = 12;
    const int PanelOrder = 20, BrushTries = 9;

    /// <summary>The places of the brushes. They keep apart, because small fingers couldn't tell overlapping ones from each other.</summary>
    readonly List<Vector2> brushes = [];

    /// <summary>True for a thing that can't be changed, because it isn't seen yet.</summary>
    protected virtual bool IsClosed(CustomizedItem item)
    {
        for (var node = item.Node; node != null; node = node.Parent)
            if (!node.Active) return true;
        return false;
    }

    protected override IEnumerable BuildInParts()
    {
        var camera = Root.Add("Camera", new(MainGameController.Instance?.FurnishedPlace ?? plan.Elevator.X, plan.Hall.CameraY));
        camera.Add(new Camera { Background = Color.Hex("#F8D0D8"), Size = plan.Hall.CameraSize });
        var moving = camera.Add(new CameraMoving(plan.Hall) { speed = FollowSpeed });
        var hall = Root.Add("Hall");
        foreach (var part in furnish(hall)) yield return part;
        hall.AddElevatorDoors(plan.Elevator, plan.ElevatorArt);
        PutToRest(hall);
        FurnitureNames.NameAll(hall, plan.Zones);
        var seasons = SeasonalRooms.AddTo(Root.Add("Seasons"), hall, plan);
        yield return null;
        Root.Add(new MusicPlayer(plan.Tune!));
        CustomizedItem[] items = [.. hall.AllBelow<CustomizedItem>().Where(item => !IsClosed(item))];
        foreach (var item in items)
        {
            item.OpenButton = OpenCustomizationButton.AddTo(item, part => BrushPlace(item, part));
            item.Node.Add(new ParticleEffectOnChange(item));
        }
        AddInterface(moving, hall, items, seasons);
    }

    void AddInterface(CameraMoving camera, Node hall, CustomizedItem[] items, SeasonalRooms seasons)
    {
        var canvas = Root.AddCanvas("Looks", order: PanelOrder).Node;
        var panel = CustomizationPanel.AddTo(canvas, items.Select(item => item.ItemCategory).ToHashSet());
        canvas.AddButton("ui/buttons/round-neutral", "ui/symbols/home", position: CornerPlace.Left(0), size: CornerPlace.Size,
            at: At.TopLeft, name: "Home",
            clicked: () => CustomBackToPrevScene.Instance?.GoToPrevScene());
        var middle = camera.Node.WorldPosition;
        Root.Add(new Tutorial
        {
            CameraMoving = camera, Panel = panel, Mask = TutorialMask.AddTo(Root), CustomizedItems = items,
            Item = items.Where(item => item.ItemCategory is not (ItemCategory.Wall or ItemCategory.Floor or ItemCategory.Carpet))
                .MinBy(item => (IsCovered(item.OpenButton!.BrushNear(middle).WorldPosition, item, hall),
                    Vector2.Distance(item.AreaNear(middle).Center, middle)))!,
        });
        Root.Add(new CustomizationItemLogicHandler
        {
            CameraMoving = camera, Panel = panel, Highlighter = Root.Add(new Highlighter(hall)),
            CustomizedItems = items, Seasons = seasons
        });
    }

    /// <summary>True if something else stands before the thing at this place, and would seem to be meant by a brush there.</summary>
    static bool IsCovered(Vector2 place, CustomizedItem item, Node hall)
    {
        var front = hall.AllBelow<Sprite>(inactiveToo: false)
            .Where(sprite => OrderOf(sprite) < FloorDepth.Shade && sprite.WorldBounds.Contains(place)).OrderBy(OrderOf).LastOrDefault();
        return !item.SpriteRenderers.Contains(front);

        static int OrderOf(Sprite sprite) => sprite.Node.GetInParents<SortingGroup>()?.SortingOrder ?? sprite.SortingOrder;
    }

    /// <summary>
    /// The place of the brush: near the lower edge of a thing, high up on a wall, where hardly anything hangs, and at the front of a floor.
    /// </summary>
    Vector2? BrushPlace(CustomizedItem item, Sprite part)
    {
        var area = part.WorldBounds;
        var place = area.Center with { Y = area.Min.Y + MathF.Min(BrushRim, area.Height / 2) };
        if (item.ItemCategory is ItemCategory.Wall or ItemCategory.Floor)
        {
            if (part.Picture != item.SpriteRenderers[0].Picture) return null;
            place = area.Max.Y > plan.Hall.Top
                ? new(area.Min.X + BrushRim + HomeButtonWidth, plan.Hall.Top - BrushRim) : new(area.Center.X, plan.Hall.Bottom + BrushRim);
        }
        var free = Enumerable.Range(0, BrushTries).Select(i => place + new Vector2((i + 1) / 2 * (i % 2 == 0 ? -1 : 1) * BrushStep, 0))
            .FirstOrDefault(place => !brushes.Exists(other => Vector2.Distance(other, place) < BrushStep), place);
        brushes.Add(free);
        return free;
    }

    /// <summary>Puts the hall to rest: things don't answer to touches, figures stand still, and the signs of games are hidden.</summary>
    static void PutToRest(Node hall)
    {
        foreach (var collider in hall.AllBelow<Collider>()) collider.Enabled = false;
        foreach (var doll in hall.AllBelow<Skeleton>()) doll.Enabled = false;
        foreach (var sign in hall.AllBelow<Sprite>()
            .Where(sprite => sprite.Picture?.Name.StartsWith("signs/game", StringComparison.Ordinal) == true)) sign.Node.Active = false;
    }
}
