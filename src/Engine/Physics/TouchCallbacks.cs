namespace Engine.Physics;

// Any component on the collider's node, or on its body's node, may have these callbacks. They come after the physics step in which
// colliders touched, or at once when one of them is switched off; nodes that are switched off themselves get none.

public interface ITriggerEnter { void OnTriggerEnter(Collider other); }

/// <summary>Called in every further physics step while the two overlap.</summary>
public interface ITriggerStay { void OnTriggerStay(Collider other); }

public interface ITriggerExit { void OnTriggerExit(Collider other); }

public interface ICollisionEnter { void OnCollisionEnter(Collider other); }

public interface ICollisionExit { void OnCollisionExit(Collider other); }
