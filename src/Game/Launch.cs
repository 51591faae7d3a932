using System.Reflection;

namespace Game;

/// <summary>What the window, the tests and the tools have in common: the game's scenes, and the services that start before them.</summary>
public static class Launch
{
    static readonly Assembly[] programs = [typeof(Scenes).Assembly, typeof(Launch).Assembly];

    /// <param name="forDevelopers">Whether a development build gets its developers' panel.</param>
    public static void Prepare(bool forDevelopers = false)
    {
        Templates.Add(ProjectContextLoader.TemplateName, MakeProjectContext);
        Templates.Add("FadeScreen", FadeScreen.Make);
        Templates.Add("WarningPanel", WarningLook.MakePanel);
        Templates.Add("ServiceMessage", WarningLook.MakeMessage);
        Templates.Add("RateMeCanvas", () => MainMenu.RateMe.RateMePanel.Make(isOverScene: true));
        AwakeStatic.Install(programs,
            before: [ProjectContextLoader.Initialize, CustomBackToPrevScene.Prepare, ExternalServices.Prepare,
                TaskInfo.Initialize],
            after: forDevelopers ? [DevTools.InitializeDevCanvasOnLoad.Initialize] : []);
        SceneList.AddAll(typeof(EmptyScene).Assembly);
        foreach (var program in programs) SceneList.AddAll(program);
        // A scene without an enumeration member is named by its number.
        foreach (var game in GameRecords.All) SceneList.Add(game.Scene.ToString(), game.SceneClass);
    }

    static Node MakeProjectContext()
    {
        var node = new Node(ProjectContextLoader.TemplateName);
        var controller = node.Add<MainGameController>();
        node.Add<CustomQuitMenu>();
        node.Add<InGameTimer>();
        node.Add(new ProjectContext
        {
            Installers = [node.Add(new MainGameControllerInstaller { Controller = controller }),
                node.Add<ApplyRemoteConfig>()],
        });
        return node;
    }
}
