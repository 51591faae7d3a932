using Game.Reception.Halls;
using Game.Reception.Seasons;

namespace Game.Reception.Hub.Transition;

/// <summary>The games of a room, to choose from.</summary>
public sealed class TransitionScene : Scene
{
    const float Gap = 20, PictureShare = 0.84f, LowerEdge = 690, ShareOfTwoRows = 0.86f;

    const int LongestRow = 6;

    static readonly Vector2 corner = new(-TransitionStages.Middle / 100, HallLayout.Height / 2);

    /// <summary>What is put on a picture of a game, at the point of that name.</summary>
    static readonly (string Part, string Point)[] parts = [("-screen-1", "screen"), ("-wheel", "wheel"),
        ("-puck", "puck"), ("-lights", "")];

    protected override void Build()
    {
        var location = MainGameController.Instance?.currentLocation;
        var room = Array.Find(TransitionRoom.All, room => room.Cabinet == location) ?? TransitionRoom.All[0];
        Root.Add("Camera").Add(new Camera
        {
            Rim = new(corner - new Vector2(0, HallLayout.Height), corner + new Vector2(TransitionStages.Width / 100, 0)),
        });
        var stage = new Stretch(Root.Add("Room"), "floor2", corner);
        room.Furnish(stage);
        var canvas = Root.AddCanvas("Games").Node;
        Root.Add(new TransitionSceneController { Player = AddPlayer(room, stage.At(TransitionStages.Middle, room.Floor)) });
        var today = EventsDataProvider.GetCurrentEvent();
        RoomDecoration.PutUp(stage.Root, new(CabinetType.NONE, corner.X, corner.X + TransitionStages.Width / 100), corner.Y, today, top: 0);
        var games = room.Games.Where(game => game.Feast == Event.None || (game.Feast == today && Picture.Exists(game.Picture)))
            .ToLookup(game => game.Feast != Event.None);
        var isOneRow = games.Sum(row => row.Count()) <= LongestRow;
        var size = isOneRow ? room.CardSize : room.CardSize * ShareOfTwoRows;
        AddRow(canvas, isOneRow ? [.. games[false], .. games[true]] : [.. games[false]], size, LowerEdge);
        if (!isOneRow) AddRow(canvas, [.. games[true]], size, LowerEdge - size.Y - Gap);
        HomeButton.AddTo(canvas);
    }

    /// <summary>Whoever is about to play stands below the games.</summary>
    PersonageAnimationController AddPlayer(TransitionRoom room, Vector2 place)
    {
        var doll = Root.AddDoll(MainGameController.Instance?.currentDollSkin ?? 0, place, front: true);
        doll.Doll.SortingOrder = FloorDepth.At(place.Y);
        if (room.NeedsSwimsuit) doll.Node.Add(new PlayerSwimsuitSetter());
        return doll.Node.Require<PersonageAnimationController>();
    }

    /// <param name="edge">The lower one of all cards, from the upper edge of the screen.</param>
    static void AddRow(Node canvas, RoomGame[] games, Vector2 size, float edge)
    {
        for (var i = 0; i < games.Length; i++)
            AddGame(canvas, games[i], size, new((i - (games.Length - 1) / 2f) * (size.X + Gap), 540 - edge + size.Y / 2));
    }

    static void AddGame(Node canvas, RoomGame game, Vector2 size, Vector2 place)
    {
        var button = canvas.AddButton("ui/panels/card", position: place, size: size, name: game.Name);
        button.Clicked += game switch
        {
            { FeastDish: not Dishes.None and var dish } =>
                button.Node.Add(new HalloweenTransition { dishes = dish, scene = Scenes.EventScene }).GoTo,
            { Dish: { } dish } => button.Node.Add(new TransitionSavePickDish { type = dish, scene = SceneOf(dish) }).SaveChoise,
            _ => button.Node.Add(new TransitIconButton { type = game.Cabinet }).Action,
        };
        AddPicture(button.Node, game.Picture, size * PictureShare);
        button.Node.PunchScale(0.08f, 0.5f, 3).After(0.3f + (place.X + 900) / 4000);
    }

    /// <summary>Cakes and cookies are decorated elsewhere.</summary>
    static Scenes SceneOf(DishType dish) => dish >= DishType.Cake ? Scenes.EventScene : Scenes.HealthyBar;

    static void AddPicture(Node card, string name, Vector2 room)
    {
        var whole = Picture.Load(name);
        var scale = MathF.Min(room.X / whole.Size.X, room.Y / whole.Size.Y);
        Show(whole, default);
        foreach (var (part, point) in parts)
        {
            if (!Picture.Exists(name + part)) continue;
            var picture = Picture.Load(name + part);
            var at = point == "" ? default : ArtPoints.One(name, point);
            var image = Show(picture, at - (ArtPoints.Anchor(picture.Name) ?? default) + (picture.Size - whole.Size) / 2);
            if (part == "-lights") image.FadeTo(0.3f, 0.6f).From(1).BackAndForth();
        }

        Image Show(Picture picture, Vector2 offset)
        {
            var image = card.AddImage(picture, new Vector2(offset.X, -offset.Y) * scale + new Vector2(0, 6), picture.Size * scale);
            image.TakesTouches = false;
            return image;
        }
    }
}
