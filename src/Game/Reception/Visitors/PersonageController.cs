namespace Game.Reception.Visitors;

/// <summary>A doll that lives on a floor.</summary>
public sealed partial class PersonageController : Component;
