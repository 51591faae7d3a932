namespace Engine.Interface;

/// <summary>Keeps exactly one of the toggles below its node switched on.</summary>
public sealed class ToggleGroup : Component
{
    /// <summary>Whether all toggles may be off: a tap on the one that is on then switches it off.</summary>
    public bool AllowsNone { get; set; }

    internal void SwitchOthersOff(Toggle chosen)
    {
        foreach (var toggle in Node.AllBelow<Toggle>())
            if (toggle != chosen) toggle.On = false;
    }
}
