namespace Ovra;

/// <summary>Marks a class of which the scene loader creates one offer. The class needs a constructor without arguments.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class InitializeSceneOfferAttribute : Attribute;
