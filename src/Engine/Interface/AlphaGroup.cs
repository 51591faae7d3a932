namespace Engine.Interface;

/// <summary>Fades everything below its node as one picture, and decides whether touches reach it.</summary>
public sealed class AlphaGroup : Component, IGroupLook
{
    public float Alpha { get; set; } = 1;

    /// <summary>False: touches fall through to what lies behind.</summary>
    public bool BlocksTouches { get; set; } = true;

    /// <summary>False: touches stop here, but nothing in the group reacts.</summary>
    public bool Interactable { get; set; } = true;
}
