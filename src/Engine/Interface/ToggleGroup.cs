namespace Engine.Interface;

/// <summary>Of all toggles below its node, one is on.</summary>
public sealed class ToggleGroup : Component
{
    /// <summary>True: a tap on the one that is on switches it off.</summary>
    public bool AllowsNone { get; set; }

    public Toggle? Chosen => Node.AllBelow<Toggle>().FirstOrDefault(toggle => toggle.On);

    internal void SwitchOthersOff(Toggle chosen)
    {
        foreach (var toggle in Node.AllBelow<Toggle>())
            if (toggle != chosen) toggle.On = false;
    }
}
