namespace Game.Infrastructure;

/// <summary>What the window, the tests and the tools have in common: the game's scenes, and the services that start before them.</summary>
public static class Launch
{
    /// <param name="forDevelopers">With the developers' panel, if this is a development build.</param>
    public static void Prepare(bool forDevelopers = false)
    {
        AddScenes();
        World.RunEnded += StaticEvents.ForgetListeners;
        Templates.Add(ProjectContextLoader.TemplateName, MakeProjectContext);
        Templates.Add("FadeScreen", FadeScreen.Make);
        Templates.Add("WarningPanel", WarningLook.MakePanel);
        Templates.Add("ServiceMessage", WarningLook.MakeMessage);
        Templates.Add("RateMeCanvas", () => MainMenu.RateMe.RateMePanel.Make(isOverScene: true));
        AwakeStatic.Install(typeof(Launch).Assembly,
            before: [ProjectContextLoader.Initialize, Kit.Navigation.CustomBackToPrevScene.Prepare, Services.ExternalServices.Prepare,
                Kit.Winning.TaskInfo.Initialize],
            after: forDevelopers ? [DevTools.InitializeDevCanvasOnLoad.Initialize] : []);
    }

    internal static void AddScenes()
    {
        SceneList.AddAll(typeof(EmptyScene).Assembly);
        SceneList.AddAll(typeof(Launch).Assembly);
    }

    static Node MakeProjectContext()
    {
        var node = new Node(ProjectContextLoader.TemplateName);
        var controller = node.Add<MainGameController>();
        node.Add<CustomQuitMenu>();
        node.Add<Kit.Values.InGameTimer>();
        node.Add(new ProjectContext
        {
            Installers = [node.Add(new MainGameControllerInstaller { Controller = controller }),
                node.Add<Economy.Prices.ApplyRemoteConfig>()],
        });
        return node;
    }
}
