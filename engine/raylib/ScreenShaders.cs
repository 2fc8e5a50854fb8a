/*
 * Holds the GLSL sources that ScreenPainter runs over a single square. Copy, CopyWithDepth and
 * Blur share the vertex shader Corners and fill the whole target, while Glass places its pane with
 * a matrix. The uniform names must match those that ScreenPainter sets. Glass multiplies colour
 * and alpha by its cover, as premultiplied blending expects. Blur takes 13 samples a pass to cover
 * 25 pixels, which needs linear filtering.
 */
namespace Engine;

/// <summary>The shaders of the <see cref="ScreenPainter"/>.</summary>
static class ScreenShaders
{
    /// <summary>
    /// Stretches the picture to the target, whatever their sizes. From 200 pixels to 100, the first
    /// pixel reads at 0.5 / 100 * 200 = 1, the border of two source pixels, so linear filtering
    /// averages them.
    /// </summary>
    public static readonly Shader Copy = new("Copy", Corners, """
        #version 330
        in vec2 coordinate;
        out vec4 result;
        uniform sampler2D texture0;
        void main() { result = texture(texture0, coordinate); }
        """);

    /// <summary>
    /// Reads pixel for pixel, so picture and target must have the same size; filtering would mix
    /// depths across edges. The card writes depth only while the depth test is on, and the stored
    /// depth must pass that test, so the target's depth has to be cleared before.
    /// </summary>
    public static readonly Shader CopyWithDepth = new("CopyWithDepth", Corners, """
        #version 330
        out vec4 result;
        uniform sampler2D texture0;
        uniform sampler2D depths;
        void main() {
            ivec2 pixel = ivec2(gl_FragCoord.xy);
            result = texelFetch(texture0, pixel, 0);
            gl_FragDepth = texelFetch(depths, pixel, 0).r;
        }
        """);

    /// <summary>Blurs along one direction. A full blur takes one horizontal and one vertical pass.</summary>
    public static readonly Shader Blur = new("Blur", Corners, """
        #version 330
        in vec2 coordinate;
        out vec4 result;
        uniform sampler2D texture0;
        uniform vec4 direction;
        void main() {
            vec3 sum = texture(texture0, coordinate).rgb;
            float weight = 1.0;
            for (int i = 1; i <= 11; i += 2) {
                // Sampling between two pixels mixes them, which halves the number of samples.
                float one = exp(-float(i * i) / 52.0), next = exp(-float((i + 1) * (i + 1)) / 52.0);
                vec2 away = direction.xy * (float(i) + next / (one + next));
                sum += (texture(texture0, coordinate + away).rgb + texture(texture0, coordinate - away).rgb) * (one + next);
                weight += 2.0 * (one + next);
            }
            result = vec4(sum / weight, 1.0);
        }
        """);

    // pane: half the width and height, the radius of the corners, how much of each side fades out.
    public static readonly Shader Glass = new("Glass", """
        #version 330
        in vec3 vertexPosition;
        uniform mat4 mvp;
        uniform vec4 pane;
        out vec2 away;
        void main() {
            away = vertexPosition.xy * pane.xy * 2.0;
            gl_Position = mvp * vec4(vertexPosition, 1.0);
        }
        """, """
        #version 330
        in vec2 away;
        out vec4 result;
        uniform sampler2D texture0;
        uniform vec4 pane;
        uniform vec4 tint;
        uniform vec4 view;
        void main() {
            vec2 corner = abs(away) - pane.xy + pane.z;
            float outside = length(max(corner, 0.0)) + min(max(corner.x, corner.y), 0.0) - pane.z;
            float cover = clamp(0.5 - outside / fwidth(outside), 0.0, 1.0);
            cover *= smoothstep(0.0, max(pane.w, 0.0001), 0.5 - 0.5 * abs(away.x) / pane.x);
            vec3 behind = texture(texture0, gl_FragCoord.xy / view.xy).rgb;
            float grain = fract(52.9829189 * fract(dot(gl_FragCoord.xy, vec2(0.06711056, 0.00583715))));
            vec3 noise = vec3(grain - 0.5) / 255.0; // It hides the steps between dark colours.
            result = (vec4(behind * 0.72 + 0.008, 1.0) * tint + vec4(noise, 0.0)) * cover;
        }
        """);

    /// <summary>
    /// Expects a square from -0.5 to 0.5: the corner (-0.5, 0.5) gets the coordinate (0, 1) and the
    /// position (-1, 1). It must stay a constant, because static fields are filled from top to
    /// bottom and the shaders above would get null from a field down here.
    /// </summary>
    const string Corners = """
        #version 330
        in vec3 vertexPosition;
        out vec2 coordinate;
        void main() {
            coordinate = vertexPosition.xy + 0.5;
            gl_Position = vec4(vertexPosition.xy * 2.0, 0.0, 1.0);
        }
        """;
}
