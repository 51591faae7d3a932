namespace Ovra;

/// <summary>The scene loader makes one of each class marked so; it needs a constructor without arguments.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class InitializeSceneOfferAttribute : Attribute;
