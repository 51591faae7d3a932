using Game.Kit.Dragging;
using Game.Kit.Missions;
using Game.Kit.Winning;

namespace Game.Yard;

/// <summary>The smallest mini-game: a cookie goes onto the rug, and that is praised.</summary>
public sealed class SnackScene : Scene
{
    protected override void Build()
    {
        var camera = Root.Add("Camera").Add(new Camera { Background = Color.Hex("#FFE3EE") });
        DragNDrop2DInputSystem.AddTo(Root, camera);
        Root.Add("Rug", new(3.5f, -2)).Add(new Sprite("room/rug"));
        var zone = DragZoneObject.AddTo(Root, new(3.5f, -2), 1.2f);

        var cookie = Root.Add("Cookie", new(-4, 1));
        cookie.Scale = new(4);
        cookie.Add(new Sprite("icons/cookie", 10));
        var game = Root.Add(new MiniGameController { NextScene = Scenes.ReceptionFloor_1, WinPanelType = WinPanelType.Floor_Roof_Shared });
        var missions = Root.Add("Missions").Add(new MissionController(new ServeCookie(DragToZone.AddTo(cookie), zone)));
        missions.OnAllMissionsComplete += game.CompleteMiniGame;
    }

    sealed class ServeCookie(DragToZone cookie, DragZoneObject rug) : MissionBase
    {
        protected override void Mission()
        {
            cookie.AddAndShowTargetZone(rug);
            cookie.Enable();
            cookie.OnSuccessDrag += _ =>
            {
                cookie.Disable();
                cookie.RemoveAndHideTargetZone(rug);
                cookie.Node.MoveTo(rug.Node.WorldPosition, 0.2f).OnDone(End);
            };
        }
    }
}
