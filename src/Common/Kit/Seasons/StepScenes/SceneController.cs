namespace Common.Kit.Seasons.StepScenes;

/// <summary>Leads through a game in which the child ends most steps itself, and pays when the last one is done.</summary>
public sealed class SceneController(params SceneState[] states) : Component
{
    public Scenes NextScene { get; init; } = Scenes.ReceptionFloor_1;

    /// <summary>The look of the win panel, which also decides the currency of the reward.</summary>
    public WinPanelType PanelType { get; init; } = WinPanelType.Easter;

    protected override void OnCreate()
    {
        var game = Node.Add(new MiniGameController { NextScene = NextScene, WinPanelType = PanelType });
        game.CompleteWith(Node.Add(new MissionController([.. states])));
    }
}
