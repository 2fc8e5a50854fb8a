/*
 * Copies a mesh's corners and triangle indices to the card once, in the constructor, so that
 * drawing needs only the vertex array's number. Later changes to the mesh's arrays do not reach
 * the card.
 */
using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Engine;

/// <summary>The graphics card's copy of a mesh.</summary>
sealed unsafe class CardMesh
{
    readonly CardMemory memory;
    readonly uint corners;
    readonly uint[] buffers;
    readonly int count;

    public CardMesh(Mesh mesh, CardMemory memory)
    {
        this.memory = memory;
        count = mesh.Triangles.Length;
        corners = Rlgl.LoadVertexArray();
        // Must precede the loading, since a vertex array records attributes and the index buffer
        // only while it is enabled.
        Rlgl.EnableVertexArray(corners);
        buffers =
        [
            Attribute(0, mesh.Positions, 3),
            Attribute(1, mesh.Coordinates, 2),
            Attribute(2, mesh.Normals, 3),
            Numbers(mesh.Triangles),
        ];
        Rlgl.DisableVertexArray();
    }

    ~CardMesh()
    {
        memory.Drop(CardThing.Corners, corners);
        foreach (var buffer in buffers) memory.Drop(CardThing.Buffer, buffer);
    }

    public void Draw()
    {
        Rlgl.EnableVertexArray(corners);
        // The null is an offset: indices are read from the start of the array's own index buffer.
        Rlgl.DrawVertexArrayElements(0, count, null);
    }

    static uint Attribute<T>(uint place, T[] values, int parts) where T : unmanaged
    {
        fixed (T* first = values)
        {
            var buffer = Rlgl.LoadVertexBuffer(first, values.Length * Unsafe.SizeOf<T>(), false);
            // Refers to the buffer just loaded, which is still bound. Stride 0 means tightly
            // packed: 3 parts take 12 bytes per corner.
            Rlgl.SetVertexAttribute(place, parts, Rlgl.FLOAT, false, 0, 0);
            Rlgl.EnableVertexAttribute(place);
            return buffer;
        }
    }

    static uint Numbers(ushort[] triangles)
    {
        fixed (ushort* first = triangles) return Rlgl.LoadVertexBufferElement(first, triangles.Length * sizeof(ushort), false);
    }
}
