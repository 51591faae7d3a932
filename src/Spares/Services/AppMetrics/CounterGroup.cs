namespace Spares.Services.AppMetrics;

/// <summary>Scenes that are counted as one, chosen by parts of their names.</summary>
public sealed record CounterGroup(string GroupName, IReadOnlyList<Scenes> SceneList)
{
    public bool IsGroup(string scene) => SceneList.Any(listed => scene.Contains(listed.ToString()));
}
