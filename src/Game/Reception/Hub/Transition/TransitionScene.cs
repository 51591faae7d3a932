/*
 * Builds the screen on which a game is chosen, with the room in world units and the cards on a
 * canvas over it. Build finds the room of the current location, lets it furnish the stage, adds
 * the player's doll and sorts today's games into one row or two. AddRow places the cards, AddGame
 * gives each the component that answers its click, and AddPicture fits the game's art onto a card
 * with a back. FollowsStage rescales the wall of cards every frame to match the room.
 */
using Game.Reception.Halls;

namespace Game.Reception.Hub.Transition;

/// <summary>The scene in which one of a room's games is chosen.</summary>
public sealed class TransitionScene : Scene
{
    const int LongestRow = 6;

    /// <summary>
    /// The room's upper left corner in world units of 100 pixels. Half the width lies left of zero,
    /// so the room reaches from -19.2 to 19.2.
    /// </summary>
    static readonly Vector2 corner = new(-TransitionStages.Middle / 100, HallLayout.Height / 2);

    /// <summary>The parts that are put on a game's picture, with the point of the picture at which each one lies.</summary>
    static readonly (string Part, string Point)[] parts = [("-screen-1", "screen"), ("-wheel", "wheel"),
        ("-puck", "puck"), ("-lights", "")];

    protected override void Build()
    {
        var location = MainGameController.Instance?.currentLocation;
        // A location that matches no room, or a missing controller, falls back to the first entry.
        var room = Array.Find(TransitionRoom.All, room => room.Cabinet == location) ?? TransitionRoom.All[0];
        Root.Add("Camera").Add(new Camera
        {
            Rim = new(corner - new Vector2(0, HallLayout.Height), corner + new Vector2(TransitionStages.Width / 100, 0)),
        });
        var stage = new Stretch(Root.Add("Room"), "floor2", corner);
        room.Furnish(stage);
        var canvas = Root.AddCanvas("Games").Node;
        var wall = canvas.AddFrame("Wall").Node;
        wall.Add<FollowsStage>();
        Root.Add(new TransitionSceneController { Player = AddPlayer(room, stage.At(TransitionStages.Middle, room.Floor)) });
        var today = EventsDataProvider.GetCurrentEvent();
        // A feast's game counts only during its feast and if its picture exists. The lookup gives
        // an empty row for a missing key, so days without a feast need no check.
        var games = room.Games.Where(game => game.Feast == Event.None || (game.Feast == today && Picture.Exists(game.Picture)))
            .ToLookup(game => game.Feast != Event.None);
        // The fresh bar has four dishes all year. Easter's cake makes five, still one row; five
        // dishes of another feast make nine, which need two.
        var isOneRow = games.Sum(row => row.Count()) <= LongestRow;
        var cards = isOneRow ? room.Cards : room.CardsInTwoRows ?? room.Cards;
        AddRow(wall, isOneRow ? [.. games[false], .. games[true]] : [.. games[false]], cards, cards.LowerEdge);
        if (!isOneRow) AddRow(wall, [.. games[true]], cards, cards.LowerEdge - cards.Size.Y - cards.Gap);
        HomeButton.AddTo(canvas);
    }

    /// <summary>Adds the doll that is about to play, below the games.</summary>
    PersonageAnimationController AddPlayer(TransitionRoom room, Vector2 place)
    {
        var doll = Root.AddDoll(MainGameController.Instance?.currentDollSkin ?? 0, place, front: true);
        doll.Doll.SortingOrder = FloorDepth.At(place.Y);
        doll.Doll.AddShadow();
        if (room.NeedsSwimsuit) doll.Node.Add(new PlayerSwimsuitSetter());
        return doll.Node.Require<PersonageAnimationController>();
    }

    /// <param name="edge">The lower edge of all cards, from the upper edge of the screen.</param>
    static void AddRow(Node wall, RoomGame[] games, GameCards cards, float edge)
    {
        for (var i = 0; i < games.Length; i++)
        {
            // Centres the row and turns the distance from the upper edge into a height above the
            // middle. The pool's three cards stand at -450, 0 and 450, at 540 - 440 + 232 = 332.
            var place = new Vector2((i - (games.Length - 1) / 2f) * (cards.Size.X + cards.Gap), 540 - edge + cards.Size.Y / 2);
            var card = AddGame(wall, games[i], cards, cards.Backs.Length == 0 ? null : cards.Backs[i % cards.Backs.Length], place);
            if (games[i].Cabinet == MainGameController.Instance?.ChosenGame) ChosenCard.AddTo(card);
        }
    }

    static Button AddGame(Node wall, RoomGame game, GameCards cards, string? back, Vector2 place)
    {
        var button = wall.AddButton(back ?? game.Picture, position: place, size: cards.Size, name: game.Name);
        // Easter's cake has a Feast but no FeastDish, so it takes the second way, like the dishes
        // of all year.
        button.Clicked += game switch
        {
            { FeastDish: not Dishes.None and var dish } =>
                button.Node.Add(new HalloweenTransition { dishes = dish, scene = Scenes.EventScene }).GoTo,
            { Dish: { } dish } => button.Node.Add(new TransitionSavePickDish { type = dish, scene = SceneOf(dish) }).SaveChoise,
            _ => button.Node.Add(new TransitIconButton { type = game.Cabinet }).Action,
        };
        // An invisible image takes the touches. For the pool its middle is at -(464 + 370) / 2 =
        // -417, so it begins at -232, the card's lower edge.
        if (cards.TouchesBelow > 0)
            button.Node.AddFrame("Below", new(0, -(cards.Size.Y + cards.TouchesBelow) / 2), cards.Size with { Y = cards.TouchesBelow })
                .Node.Add(new Image { Tint = Color.White.WithAlpha(0) });
        if (back != null) AddPicture(button.Node, game.Picture, cards);
        // The delay grows with x, so the cards bounce from left to right.
        button.Node.PunchScale(0.08f, 0.5f, 3).After(0.3f + (place.X + 900) / 4000);
        return button;
    }

    /// <summary>The scene in which a dish is made. Cakes and cookies have another one than the rest.</summary>
    static Scenes SceneOf(DishType dish) => dish >= DishType.Cake ? Scenes.EventScene : Scenes.HealthyBar;

    /// <summary>Puts the game's picture onto the floor of its card.</summary>
    static void AddPicture(Node card, string name, GameCards cards)
    {
        var whole = Picture.Load(name);
        var scale = MathF.Min(cards.Picture.X / whole.Size.X, cards.Picture.Y / whole.Size.Y);
        // Measured from the card's middle: with a foot of 56 on a card 452 high, the picture's
        // lower edge is at -170.
        var middle = new Vector2(0, cards.Foot - cards.Size.Y / 2 + whole.Size.Y * scale / 2);
        Show(whole, default);
        foreach (var (part, point) in parts)
        {
            if (!Picture.Exists(name + part)) continue;
            var picture = Picture.Load(name + part);
            var at = point == "" ? default : ArtPoints.One(name, point);
            // Brings the part's anchor onto the picture's point, then changes from upper left
            // corners to middles, because images are placed by their middle. Y still points down
            // here; Show turns it round.
            var image = Show(picture, at - (ArtPoints.Anchor(picture.Name) ?? default) + (picture.Size - whole.Size) / 2);
            if (part == "-lights") image.FadeTo(0.3f, 0.6f).From(1).BackAndForth();
        }

        Image Show(Picture picture, Vector2 offset)
        {
            var image = card.AddImage(picture, new Vector2(offset.X, -offset.Y) * scale + middle, picture.Size * scale);
            image.TakesTouches = false;
            return image;
        }
    }

    /// <summary>Keeps the cards as large as the room behind them, to which they belong.</summary>
    sealed class FollowsStage : Component
    {
        protected override void OnPlaced() => Follow();

        protected override void OnLateUpdate() => Follow();

        void Follow() => Node.Scale = new(Node.Parent!.Frame.FullSize.Y / (HallLayout.Height * 100));
    }
}
