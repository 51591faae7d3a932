namespace Tests.Engine;

/// <summary>An empty scene, live and ready for whatever a test puts on it.</summary>
sealed class Stage : Scene
{
    public static HeadlessHost Start(DateTime? day = null)
    {
        var host = new HeadlessHost(day: day);
        SceneList.Add("Stage", typeof(Stage));
        return host.Start("Stage");
    }
}
