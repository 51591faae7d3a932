namespace Spares.Reception.Hub.Panels;

/// <summary>Shows several texts on one label, one after the other, such as hints on a panel.</summary>
/// <param name="keys">The texts' keys in the language tables.</param>
public sealed class LocalizedTextSwitcher(params IReadOnlyList<string> keys) : Component
{
    /// <summary>Seconds of real time between two texts; 0: the label keeps the text that it has.</summary>
    public float interval { get; init; }

    /// <summary>The label on the same node, unless another one is given.</summary>
    public Label text { get => field ??= Node.Require<Label>(); init; }

    public void ChangeText(int id) => text.Text = LocalizationManager.GetString(keys[id % keys.Count]);

    protected override void OnEnable()
    {
        if (interval > 0) Run(Switch());
    }

    protected override void OnDisable() => StopRoutines();

    IEnumerator Switch()
    {
        for (var id = 0; ; id++)
        {
            ChangeText(id);
            yield return Wait.RealSeconds(interval);
        }
    }
}
