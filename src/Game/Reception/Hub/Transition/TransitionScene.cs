using Game.Characters;
using Game.Kit.Navigation;

namespace Game.Reception.Hub.Transition;

/// <summary>The games of a room, to choose from.</summary>
public sealed class TransitionScene : Scene
{
    const float Height = 10.8f, Tile = 9.6f, Step = 296, Row = 60;

    static readonly Vector2 card = new(276, 330);

    protected override void Build()
    {
        var location = MainGameController.Instance?.currentLocation;
        var room = Array.Find(TransitionRoom.All, room => room.Cabinet == location) ?? TransitionRoom.All[0];
        Root.Add("Camera").Add(new Camera { Background = room.Sky });
        for (var x = -2; x <= 2; x++)
        {
            Put(room.Wall, x, 0, 0);
            Put(room.Floor, x, 6.4f, 1);
        }
        if (room.Sign != null) Root.Add("Sign", new(0, Height / 2)).Add(new Sprite(room.Sign, 2) { Pivot = ArtPoints.One(room.Sign, "hang") });
        var canvas = Root.AddCanvas("Games").Node;
        var controller = Root.Add(new TransitionSceneController { Player = AddPlayer() });
        for (var i = 0; i < room.Games.Length; i++) AddGame(canvas, room.Games[i], (i - (room.Games.Length - 1) / 2f) * Step, controller);
        HomeButton.AddTo(canvas);
    }

    /// <summary>Whoever is about to play stands below the games.</summary>
    PersonageAnimationController AddPlayer()
    {
        var doll = Root.AddDoll(MainGameController.Instance?.currentDollSkin ?? 0, new(0, -4.7f), front: true);
        doll.Doll.SortingOrder = 10;
        return doll.Node.Require<PersonageAnimationController>();
    }

    void Put(string picture, int tile, float down, int order) =>
        Root.Add(picture, new((tile - 0.5f) * Tile, Height / 2 - down)).Add(new Sprite(picture, order) { Pivot = Vector2.Zero });

    static void AddGame(Node canvas, RoomGame game, float x, TransitionSceneController controller)
    {
        var button = canvas.AddButton("ui/panels/card", position: new(x, Row), size: card, name: game.Cabinet + (game.Dish?.ToString() ?? ""), clicked: () => controller.Choose(game));
        var picture = button.Node.AddImage(game.Picture, new(0, 6), card * 0.74f);
        (picture.KeepsShape, picture.TakesTouches) = (true, false);
        button.Node.PunchScale(0.08f, 0.5f, 3).After(0.3f + (x + 900) / 4000);
    }
}
