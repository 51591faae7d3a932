namespace Engine.Physics;

// Any component on the collider's node, or on its body's node, may have these. They come after the physics step in which things
// touched, or at once when a side is switched off; nodes that are switched off themselves hear nothing.

public interface ITriggerEnter { void OnTriggerEnter(Collider other); }

/// <summary>In every further physics step while the two overlap.</summary>
public interface ITriggerStay { void OnTriggerStay(Collider other); }

public interface ITriggerExit { void OnTriggerExit(Collider other); }

public interface ICollisionEnter { void OnCollisionEnter(Collider other); }

public interface ICollisionExit { void OnCollisionExit(Collider other); }
