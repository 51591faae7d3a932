namespace Tests.Engine;

/// <summary>An empty scene, live and ready for whatever a test puts on it.</summary>
sealed class Stage : Scene
{
    public static HeadlessHost Start()
    {
        var host = new HeadlessHost();
        SceneList.Add("Stage", typeof(Stage));
        return host.Start("Stage");
    }
}
