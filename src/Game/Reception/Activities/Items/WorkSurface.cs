namespace Game.Reception.Activities.Items;

/// <summary>A table on which things are made, and which can be dusted.</summary>
public sealed class WorkSurface : Component;
